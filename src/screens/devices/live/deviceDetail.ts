import { type DeviceDetailEntry, type DeviceDetailGroup, getInverterDetailInfo } from '@/api/deviceApi';

type Row = DeviceDetailEntry | DeviceDetailGroup;

/** The group of facts for the client itself, each under a fixed label. */
const META = 2 ** 31 - 1;

export interface DeviceDetail {
  base: DeviceDetailEntry[];
  updateTime: string;
  /** What the device measures, found by order; groups that tell nothing are left out. */
  details: DeviceDetailGroup[];
  meta: Record<string, string | undefined>;
}

/** A row with a cell for each phase, input or column. */
export const isTable = (row: Row): row is DeviceDetailGroup => Array.isArray((row as DeviceDetailGroup).contents);

export const rowsOf = (group: DeviceDetailGroup | undefined): Row[] => (group?.contents ?? []).filter(Boolean);
const entriesOf = (group: DeviceDetailGroup | undefined) =>
  rowsOf(group).filter((row): row is DeviceDetailEntry => !isTable(row));

/** Sorts the server's reply: the first two groups are known by their place, the others by their order. */
export function readDetail([base, update, ...others]: DeviceDetailGroup[]): DeviceDetail {
  const meta = others.find(({ order }) => order === META);
  return {
    base: entriesOf(base),
    updateTime: String(entriesOf(update)[0]?.value ?? ''),
    details: others.filter((group) => group !== meta && rowsOf(group).length > 0),
    meta: Object.fromEntries(entriesOf(meta).map(({ label, value }) => [label, String(value ?? '')])),
  };
}

export const findData = (details: readonly DeviceDetailGroup[], group: number, row: number): Row | undefined =>
  rowsOf(details.find(({ order }) => order === group)).find(({ order }) => order === row);

/** Null for a device that has never reported. */
export async function getDetail(sn: string): Promise<DeviceDetail | null> {
  const groups = await getInverterDetailInfo({ sn });
  return groups.length > 0 ? readDetail(groups) : null;
}
