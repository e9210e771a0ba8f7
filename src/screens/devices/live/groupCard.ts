import type { DeviceDetailEntry, DeviceDetailGroup } from '@/api/deviceApi';
import { inUnit, quantityText } from '@/core/format/formatHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { type DeviceDetail, isTable, rowsOf } from './deviceDetail';

export interface DetailLine {
  label: string;
  value: string;
  /** The value is the server's word for a state. */
  isStatus?: boolean;
  /** For a state that has an explanation: all that the server tells of it. */
  entry?: DeviceDetailEntry;
}

export interface DetailTable {
  heads: string[];
  rows: { label: string; values: DeviceDetailEntry['value'][] }[];
}

export interface DetailCard {
  title: string;
  parts: (DetailLine[] | DetailTable)[];
}

/** The value as it stands, alone or with its unit, or what was measured. */
export type Form = 'text' | 'sent' | 'quantity';

export function valueText({ value, unit }: Partial<DeviceDetailEntry> = {}, form: Form = 'quantity'): string {
  if (form === 'quantity') return quantityText(value, unit);
  const text = String(value || value === 0 ? value : '--');
  return form === 'sent' && unit ? inUnit(text, unit) : text;
}

/** A caption with the unit of its values. */
export const withUnit = (caption: string | undefined, unit?: string) =>
  [caption, unit && `(${unit})`].filter(Boolean).join(' ');

/** Serial number, model and firmware. */
export const baseLines = ({ base }: DeviceDetail): DetailLine[] =>
  base
    .filter(({ order }) => [10, 40, 70].includes(Number(order)))
    .map((entry) => ({ label: Number(entry.order) === 10 ? 'SN' : entry.label, value: valueText(entry, 'text') }));

export const statusLine = (entry?: DeviceDetailEntry): DetailLine => ({
  label: entry?.label || i18nFormat('inverter.deviceState'),
  value: String(entry?.value ?? ''),
  isStatus: true,
});

const STATUS = -10;
const times = ['updateTimeUTC', 'connectedInDateUTC'];

function linesOf(detail: DeviceDetail, entry: DeviceDetailEntry): DetailLine[] {
  if (entry.order === STATUS) return [statusLine(entry), ...baseLines(detail)];
  const form = times.includes(entry.label) ? 'text' : 'quantity';
  return [{ label: entry.label, value: valueText(entry, form) }];
}

/** A group just as the server sends it; rows with cells that follow one another share their heads. */
export function groupCard(detail: DeviceDetail, group: DeviceDetailGroup): DetailCard {
  const parts: DetailCard['parts'] = [];
  for (const row of rowsOf(group)) {
    const last = parts.at(-1);
    if (isTable(row)) {
      const cells = rowsOf(row) as DeviceDetailEntry[];
      const line = { label: withUnit(row.groupName, cells[0]?.unit), values: cells.map(({ value }) => value) };
      if (last && !Array.isArray(last)) last.rows.push(line);
      else parts.push({ heads: cells.map(({ label }) => label), rows: [line] });
    } else if (Array.isArray(last)) last.push(...linesOf(detail, row));
    else parts.push(linesOf(detail, row));
  }
  return { title: group.groupName, parts };
}
