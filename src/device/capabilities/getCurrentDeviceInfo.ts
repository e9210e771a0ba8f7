import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { charsAt } from '../identity/charsAt';
import { seriesOf } from '../identity/familyOf';
import { SNParseUtil } from '../identity/SNParseUtil';
import { getDeviceType } from './getDeviceType';
import { powerOfText } from './ratedPower';

export interface DeviceInfo {
  deviceType: InverterTypeEnum;
  /** The model name of a smart meter, else empty. */
  modelType: string;
  phase?: number;
  /** Number of PV inputs. */
  route?: number;
  /** Rated power in W. */
  capacity?: number;
}

/** What the service's device meta file tells of one series: a record for each power code. */
export interface DeviceMetaSeries {
  series: string;
  [powerCode: `bit15_${string}`]: Partial<DeviceInfo> | undefined;
}

function getSmartModelType(sn: string): string {
  const family = charsAt(sn, 1) === 'A' ? 'QMK' : 'ZK';
  const connection = charsAt(sn, 8) === '0' ? 'MA' : '5A';
  const phases = charsAt(sn, 12);
  return `${family}-${connection}${['1', '2', '3'].includes(phases) ? `(${phases}P)` : ''}`;
}

export function getCurrentDeviceInfo(sn = '', metaList: readonly DeviceMetaSeries[] = []): DeviceInfo {
  const deviceType = getDeviceType(sn);
  const modelType = deviceType === InverterTypeEnum.SMART_DEVICE_METER ? getSmartModelType(sn) : '';

  const series = metaList.find((entry) => entry.series === seriesOf(sn));
  const meta = series?.[`bit15_${charsAt(sn, 15)}`];
  if (meta) return { modelType, ...meta, deviceType };

  const { standardPower, xiang, lu } = new SNParseUtil().parse(sn);
  if (!standardPower) return { modelType, deviceType };
  const ratedPower = powerOfText(standardPower);
  return { modelType, deviceType, phase: xiang, route: lu, capacity: ratedPower && Math.round(ratedPower * 1000) };
}

/** Number of PV inputs. */
export const getLuBySn = (sn: string): number => new SNParseUtil().parse(sn).lu ?? 0;

/** Number of phases. */
export const getXiangBySn = (sn: string): number => new SNParseUtil().parse(sn).xiang ?? 0;
