import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { directConnect } from '@/core/session/sessionGlobals';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { powerOfText } from '../capabilities/ratedPower';
import { SNParseUtil } from '../identity/SNParseUtil';
import type { SettingContext } from '../settings/settingTypes';
import { valueLookup } from '../settings/valueLookup';

/** What the setting rules may look at on a page of the direct link. `values` are in shown units, the export limit too. */
export function directSettingContext(values: DeviceValues, edited?: DeviceValues): SettingContext {
  const { sn, armVer, dspVer, deviceRole } = directConnect;
  const { productType, xiang, standardPower } = new SNParseUtil().parse(sn);
  return {
    sn,
    link: 'direct',
    deviceType: productType ?? InverterTypeEnum.UNKNOWN,
    phase: xiang,
    deviceRole: deviceRole ?? undefined,
    ratedPower: powerOfText(standardPower),
    systemRatedPower: Number(values.systemRatedPower) / 1000 || undefined,
    arm: armVer,
    dsp: dspVer,
    ...valueLookup(values, edited),
  };
}
