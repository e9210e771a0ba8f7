import { quantityText } from '@/core/format/formatHelpers';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { ByteUtil } from '@/device/protocol/ByteUtil';
import type { FieldValues } from '@/device/protocol/registerRuns';
import { getBatteryModelList } from '@/device/settings/table/getBatteryModelList';
import type { TextKey } from '@/i18n/dictionary';
import { nameOf, workModeOf } from '../home/inverterRows';

/** By the register `WorkStatus`. */
const states: readonly TextKey[] = [
  'device.standby',
  'device.standby',
  'device.normal',
  'device.fault',
  'device.standby',
  'device.normal',
];

function versionText(word: unknown): string {
  if (typeof word !== 'number') return '';
  const bytes = new ByteUtil().numToUint8Array(word, 4);
  return `V${Array.from(bytes, (byte) => String(byte).padStart(2, '0')).join('.')}`;
}

/** Discharging counts as positive. */
function chargeState(power: number): TextKey | '' {
  if (power === 0) return '';
  return power > 0 ? 'directConnection.params.discharge' : 'directConnection.params.charge';
}

function nameOfValue(field: string, values: FieldValues, sn: string): string | undefined {
  const value = values[field];
  const power = values.Battery_P;
  switch (field) {
    case 'WorkStatus':
      return states[Number(value ?? Number.NaN)] ?? '';
    case 'workMode':
      return workModeOf(sn, value) ?? '';
    case 'batteryMode':
      return nameOf(getBatteryModelList(sn), value) ?? '';
    case 'model':
      return new SNParseUtil().parse(sn).subBrand ?? '';
    case 'firmwareVersion':
    case 'internalFirmwareVersion':
      return versionText(value);
    case 'BMSStatus':
      return power === null || power === undefined ? undefined : chargeState(Number(power));
    default:
      return undefined;
  }
}

/** A field as people read it: a key or name where it has one, else the number; "--" when it is not known. */
export function liveText(field: string, values: FieldValues, sn: string, unit = ''): string {
  const name = nameOfValue(field, values, sn);
  if (name !== undefined) return name || '--';
  return quantityText(values[field], unit);
}
