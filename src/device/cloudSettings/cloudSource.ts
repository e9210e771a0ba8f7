import { getDeviceMetaInfo } from '@/api/deviceMetaApi';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { type DeviceMetaSeries, getCurrentDeviceInfo } from '../capabilities/getCurrentDeviceInfo';
import { getDeviceType } from '../capabilities/getDeviceType';
import { readThroughCloud, writeThroughCloud } from '../link/cloudRelay';
import { decodeRelayBody } from '../settings/relayBody';
import { type CloudSettingCode, settingMap } from '../settings/settingMap';
import type { SettingsSource } from '../settings/source';
import { withoutUnset } from '../settings/withoutUnset';
import { cloudSettingContext } from './cloudSettingContext';
import { registersWereRead } from './registersWereRead';
import { shownValues } from './shownValues';

interface CloudDevice {
  /** The device through which a charger is read and written. */
  via?: string;
  /** In kW, as the server tells it of this device; null where it tells none, nothing where it was not asked. */
  ratedPower?: number | string | null;
  intelligentMode?: true;
}

/** What the service tells of the models. Until it is there, or without it, the serial number has to do. */
let models: readonly DeviceMetaSeries[] | undefined;

async function askForModels() {
  models ??= (await getDeviceMetaInfo().catch(() => undefined)) as DeviceMetaSeries[] | undefined;
}

/** The settings of a device through the cloud. */
export function cloudSource(
  sn: string,
  { via, ratedPower, intelligentMode }: CloudDevice = {},
): SettingsSource<CloudSettingCode> {
  const reached = (getDeviceType(sn) === InverterTypeEnum.CHARGING_STATION && via) || sn;
  const power = ratedPower === undefined ? undefined : Number(ratedPower) || null;

  return {
    key: `cloud ${sn}`,
    settingMap,
    contextOf: (values, edited) =>
      cloudSettingContext({
        sn,
        values,
        edited,
        device: getCurrentDeviceInfo(sn, models),
        ratedPower: power,
        intelligentMode,
      }),

    async read(_codes, signal) {
      void askForModels();
      const answer = await readThroughCloud(reached, ['SN'], signal);
      if (!answer || typeof answer !== 'object' || !Object.keys(answer).length)
        throw new Error('The device does not answer.');
      const values = shownValues(sn, decodeRelayBody(answer), power);
      return {
        values: withoutUnset(values, settingMap),
        hasRegisters: (codes) => registersWereRead(codes, answer),
      };
    },

    write: (values, signal) => writeThroughCloud(reached, values, false, signal),
  };
}
