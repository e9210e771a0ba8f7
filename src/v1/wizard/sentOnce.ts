import type { DeviceBindingV1, IdV1 } from '@/core/navigation/params/v1/records';
import { editDevice, getDeviceListByStationId } from '../api/device';
import { addStation, getBaseStationList, updateStationInfo } from '../api/station';
import type { SysUserVO } from '../api/types';
import { judgeIsQMK } from '../devices/judgeIsQMK';
import { type StationDraft, sentFields } from '../stations/stationRules';

export type DeviceToSend = Pick<DeviceBindingV1, 'deviceSn' | 'deviceName' | 'installPosition'>;

/** The client gives a refusal as it came, and an error where there was no answer: what was sent may have arrived then. */
const mayHaveArrived = (failure: unknown) => failure instanceof Error;

/** A station that was sent without an answer: its name, and who had that name before. */
let station: { name: string; before: readonly IdV1[] } | undefined;
/** Devices that were sent without an answer, and where to. */
let unanswered: { stationId?: IdV1; serials: readonly string[] } = { serials: [] };

export function forgetUnanswered(): void {
  station = undefined;
  unanswered = { serials: [] };
}

/** Nothing where more stations have a similar name than one page shows: none of them is ever taken for the new one. */
async function stationsNamed(name: string): Promise<IdV1[] | undefined> {
  const { content, totalPageCount } = await getBaseStationList({ pageNum: 1, pageSize: 50, name });
  return totalPageCount > 1 ? undefined : content.filter((each) => each.name === name).map(({ id }) => id);
}

async function findStation(): Promise<IdV1 | undefined> {
  if (!station) return undefined;
  const { name, before } = station;
  return (await stationsNamed(name))?.find((id) => !before.includes(id));
}

/** Creates a station and gives its id. One whose answer was lost is found again, and takes what has been changed since. */
export async function createStation(draft: StationDraft, { id: userId }: SysUserVO): Promise<IdV1> {
  const fields = sentFields(draft);
  let id = await findStation();
  if (id) {
    await updateStationInfo({ ...fields, id });
  } else {
    const name = draft.name ?? '';
    const before = await stationsNamed(name).catch(() => undefined);
    station = before && { name, before };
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

/** Whether a device was sent in this run without an answer. */
export const wasSent = (serial: string): boolean => unanswered.serials.includes(serial);

/** Whether a device has reached its station though the answer was lost. */
export async function hasArrived(serial: string): Promise<boolean> {
  const { stationId } = unanswered;
  if (!stationId || !wasSent(serial)) return false;
  return (await getDeviceListByStationId({ stationId })).some(({ deviceSn }) => deviceSn === serial);
}

/** Gives devices that have arrived without an answer what has been changed since; the serials of the others come back. */
async function updateArrived(devices: readonly DeviceToSend[], stationId: IdV1): Promise<string[]> {
  const missing = devices.map(({ deviceSn }) => deviceSn);
  if (stationId !== unanswered.stationId || !missing.some(wasSent)) return missing;

  const listed = await getDeviceListByStationId({ stationId });
  for (const { deviceSn, deviceName, installPosition } of devices) {
    const found = listed.find((each) => each.deviceSn === deviceSn);
    if (!found || !wasSent(deviceSn)) continue;
    const position = (judgeIsQMK(deviceSn) && installPosition) || undefined;
    if (deviceName !== found.deviceName || (position && position !== found.installPosition)) {
      await editDevice({ id: found.deviceId ?? found.id, deviceName, installPosition: position });
    }
    missing.splice(missing.indexOf(deviceSn), 1);
  }
  return missing;
}

/** Sends devices to their station, but for those that turn out to be there after an answer was lost. */
export async function sendDevices(
  devices: readonly DeviceToSend[],
  stationId: IdV1,
  send: (serials: readonly string[]) => Promise<unknown>,
): Promise<void> {
  const serials = await updateArrived(devices, stationId);
  try {
    if (serials.length) await send(serials);
  } catch (failure) {
    if (!mayHaveArrived(failure)) throw failure;
    const others = stationId === unanswered.stationId ? unanswered.serials : [];
    unanswered = { stationId, serials: [...others, ...serials] };
    const missing = await updateArrived(devices, stationId).catch(() => serials);
    if (missing.length) throw failure;
  }
  const sent = devices.map(({ deviceSn }) => deviceSn);
  unanswered = { ...unanswered, serials: unanswered.serials.filter((serial) => !sent.includes(serial)) };
}
