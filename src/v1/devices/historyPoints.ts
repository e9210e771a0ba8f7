import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1, FilterChoiceV1, FilterGroupV1 } from '@/core/navigation/params/v1/records';
import type { MeasuringPointV1 } from '../api/device';
import type { MeasureV1 } from '../charts/chartData';

type Kind = Pick<DeviceRecordV1, 'deviceType' | 'masterOrSlave' | 'installPosition'>;

/** What is drawn of a day and of longer periods until the user chooses. */
const usual: Partial<Record<string, [day: readonly string[], periods: readonly string[]]>> = {
  1: [['Pac', 'Pac_1'], ['epvday']],
  '2-0': [['PpvInput', 'Battery_P', 'Pac_1', 'Pload', 'Total_Backup_P', 'PmeterTotal'], ['epvday']],
  '2-1': [['PpvInput', 'Battery_P', 'Pac_1', 'Total_Backup_P'], ['epvday']],
  '2-2': [['PpvInput', 'Battery_P', 'Pac_1', 'Total_Backup_P', 'PmeterTotal'], ['epvday']],
  3: [
    ['SmartBuyElectric', 'SmartSellElectric'],
    ['ebuyDay', 'esellDay'],
  ],
  '6-1': [['TotalActivePower'], ['esellDay']],
  '6-2': [['TotalActivePower'], ['ebuyDay', 'esellDay']],
};

function usualKey({ deviceType, masterOrSlave, installPosition }: Kind): string {
  if (deviceType === 2) return `2-${masterOrSlave ?? 0}`;
  return deviceType === 6 ? `6-${installPosition}` : String(deviceType);
}

/** The points to draw: those chosen, or the usual ones where the catalogue knows none of these. */
export function shownPoints(
  catalogue: readonly MeasuringPointV1[],
  chosen: readonly string[],
  device: Kind,
  isDay: boolean,
): MeasuringPointV1[] {
  const among = (keys: readonly string[] = []) => catalogue.filter(({ curveField }) => keys.includes(curveField));
  const known = among(chosen);
  return known.length ? known : among(usual[usualKey(device)]?.[isDay ? 0 : 1]);
}

/** The catalogue as the filter page offers it. */
export function pointGroups(catalogue: readonly MeasuringPointV1[]): FilterGroupV1[] {
  const ids = [...new Set(catalogue.map(({ curveTypeId }) => String(curveTypeId)))];
  return ids
    .sort((one, other) => Number(one) - Number(other))
    .map((typeId) => {
      const points = catalogue.filter(({ curveTypeId }) => String(curveTypeId) === typeId);
      return {
        typeId,
        typeName: points[0].curveTypeName,
        type: 'checkbox',
        dataList: points.map(({ curveField: id, curveName: name, curveUnit }) => ({ id, name, unit: curveUnit ?? '' })),
      };
    });
}

/** Points as the filter page takes a choice. */
export const choiceOf = (points: readonly MeasuringPointV1[]): FilterChoiceV1 =>
  Object.fromEntries(
    pointGroups(points).map(({ typeId, dataList = [] }) => [typeId, dataList.map(({ id }) => id as string)]),
  );

/** Powers whose bars are energies. */
const powers = ['Pac', 'PpvInput'];

export const measureOf = (
  { curveField: key, curveName, curveUnit: unit }: MeasuringPointV1,
  { deviceType = 0 }: Kind,
  isDay: boolean,
): MeasureV1 =>
  !isDay && powers.includes(key) && deviceType <= 2
    ? { key, name: i18nFormat(deviceType === 1 ? 'powerGeneration' : 'pvPowerGeneration'), unit: 'kWh' }
    : { key, name: curveName || '--', unit };
