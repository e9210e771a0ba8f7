import type { DeviceValues } from '../capabilities/DeviceValues';
import { getArmAndDspVer } from '../capabilities/firmwareVersion';
import { type DeviceInfo, getCurrentDeviceInfo } from '../capabilities/getCurrentDeviceInfo';
import { getRatedPower } from '../capabilities/ratedPower';
import type { SettingContext } from '../settings/settingTypes';
import { valueLookup } from '../settings/valueLookup';

interface RemotePage {
  sn: string;
  /** The values read from the device, as they are shown. */
  values: DeviceValues;
  edited?: DeviceValues;
  /** What the device list tells of the model. */
  device?: Partial<DeviceInfo>;
  /** In kW, as the server tells it. */
  ratedPower?: number | null;
  intelligentMode?: true;
}

/** What the setting rules may look at on a remote page. */
export function cloudSettingContext({
  sn,
  values,
  edited,
  device,
  ratedPower,
  intelligentMode,
}: RemotePage): SettingContext {
  const { deviceType, phase, modelType, capacity } = { ...getCurrentDeviceInfo(sn), ...device };
  const role = values.deviceRole;
  return {
    sn,
    link: 'cloud',
    deviceType,
    phase,
    modelType,
    capacity,
    deviceRole: role === undefined || role === null ? undefined : Number(role),
    ratedPower: getRatedPower(sn, ratedPower),
    systemRatedPower: Number(values.systemRatedPower) / 1000 || undefined,
    ...getArmAndDspVer(values),
    intelligentMode,
    ...valueLookup(values, edited),
  };
}
