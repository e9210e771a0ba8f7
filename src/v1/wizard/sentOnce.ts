import type { IdV1 } from '@/core/navigation/params/v1/records';
import { getDeviceListByStationId } from '../api/device';
import { addStation, getBaseStationList, updateStationInfo } from '../api/station';
import type { SysUserVO } from '../api/types';
import { type StationDraft, sentFields } from '../stations/stationRules';

/** The client gives a refusal as it came, and an error where there was no answer: what was sent may have arrived then. */
const mayHaveArrived = (failure: unknown) => failure instanceof Error;

/** A station that was sent without an answer: its name, and who had that name before. */
let station: { name: string; before: readonly IdV1[] } | undefined;
/** Devices that were sent without an answer. */
let devices: readonly string[] = [];

export function forgetUnanswered(): void {
  station = undefined;
  devices = [];
}

async function stationsNamed(name: string): Promise<IdV1[]> {
  const found: IdV1[] = [];
  for (let pageNum = 1, pages = 1; pageNum <= pages; pageNum++) {
    const { content, totalPageCount } = await getBaseStationList({ pageNum, pageSize: 50, name });
    found.push(...content.filter((each) => each.name === name).map(({ id }) => id));
    pages = totalPageCount;
  }
  return found;
}

async function findStation(): Promise<IdV1 | undefined> {
  if (!station) return undefined;
  const { name, before } = station;
  return (await stationsNamed(name)).find((id) => !before.includes(id));
}

/** Creates a station and gives its id. One whose answer was lost is found again, and takes what has been changed since. */
export async function createStation(draft: StationDraft, { id: userId }: SysUserVO): Promise<IdV1> {
  const fields = sentFields(draft);
  let id = await findStation();
  if (id) {
    await updateStationInfo({ ...fields, id });
  } else {
    const name = draft.name ?? '';
    station = { name, before: await stationsNamed(name) };
    id = await addStation({ ...fields, userId }).catch(async (failure) => {
      if (!mayHaveArrived(failure)) station = undefined;
      const found = await findStation().catch(() => undefined);
      if (!found) throw failure;
      return found;
    });
  }
  station = undefined;
  return id;
}

/** Whether a station has all of these devices, which were sent without an answer. */
export async function haveArrived(serials: readonly string[], stationId: IdV1): Promise<boolean> {
  if (!serials.length || !serials.every((sn) => devices.includes(sn))) return false;
  const found = await getDeviceListByStationId({ stationId });
  return serials.every((sn) => found.some(({ deviceSn }) => deviceSn === sn));
}

/** Sends devices to their station, but for those that turn out to be there after an answer was lost. */
export async function sendDevices(
  serials: readonly string[],
  stationId: IdV1,
  send: () => Promise<unknown>,
): Promise<void> {
  if (await haveArrived(serials, stationId)) return;
  try {
    await send();
  } catch (failure) {
    if (!mayHaveArrived(failure)) throw failure;
    devices = serials;
    if (!(await haveArrived(serials, stationId).catch(() => false))) throw failure;
  }
}
