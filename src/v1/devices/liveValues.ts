import { quantityText } from '@/core/format/formatHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { CurrentValue } from '@/device/settings/settingTypes';
import type { TextKey } from '@/i18n/dictionary';
import type { DeviceDataGroupV1 } from '../api/device';
import { deviceStates } from './deviceCodes';

type Named = Partial<Record<string, { name: TextKey; color?: string }>>;

const batteryStates: Named = {
  0: { name: 'normal', color: '#61ac62' },
  1: { name: 'abnormal', color: '#FF6961' },
};
const gridTypes: Named = {
  0: { name: 'threeFourSystem' },
  1: { name: 'threeThreeSystem' },
  '-1': { name: 'singlePhaseSystem' },
};

/** Codes that have a name; one without shows nothing known. */
const codes: Partial<Record<string, Named>> = {
  deviceStatus: deviceStates,
  outputtype: gridTypes,
  batteryStatus: batteryStates,
};

/** What a line of live values shows. */
export function lineText(field: unknown, value: unknown): { text: string; color?: string } {
  const named = codes[String(field)];
  if (named) {
    const { name, color } = named[String(value)] ?? {};
    return { text: name ? i18nFormat(name) : '--', color };
  }
  const isKnown = value !== null && value !== undefined && value !== '';
  if (field === 'MeterStatus' && isKnown) return { text: i18nFormat(Number(value) === 0 ? 'abnormal' : 'normal') };
  if (field === 'antiStatus') return { text: i18nFormat(String(value) === '0' ? 'close' : 'turnOn') };
  return { text: quantityText(value) };
}

type Cell = { value?: CurrentValue } | null;

/** The server numbers the cells of a row in their keys. */
const cellsOf = (row: Record<string, unknown>) =>
  Object.entries(row)
    .map(([key, cell]) => ({ place: Number(/\d*$/.exec(key)?.[0]), value: (cell as Cell)?.value ?? null }))
    .sort((one, other) => one.place - other.place)
    .map(({ value }) => value);

/** A table of live values for a `PhaseTable`: what the server names across may stand down the side. */
export function tableOf({ tableMeta, tableTransposition, data }: DeviceDataGroupV1) {
  const [corner, ...names] = (tableMeta ?? []).map(({ name }) => name ?? '');
  const lines = (data ?? []).map(cellsOf).map(([head, ...values]) => ({ label: String(head ?? ''), values }));
  if (!tableTransposition) return { corner, heads: names, rows: lines };
  return {
    corner,
    heads: lines.map(({ label }) => label),
    rows: names.map((label, place) => ({ label, values: lines.map(({ values }) => values[place]) })),
  };
}
