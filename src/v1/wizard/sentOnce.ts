import { mayHaveArrived } from '@/api/CloudError';
import { createOnce, type Unanswered } from '@/api/createOnce';
import type { DeviceBindingV1, IdV1 } from '@/core/navigation/params/v1/records';
import { editDevice, getDeviceListByStationId } from '../api/device';
import { addStation, getBaseStationList, updateStationInfo } from '../api/station';
import type { SysUserVO } from '../api/types';
import { judgeIsQMK } from '../devices/judgeIsQMK';
import { newStation, type StationDraft, sentFields } from '../stations/stationRules';

export type DeviceToSend = Pick<DeviceBindingV1, 'deviceSn' | 'deviceName' | 'installPosition'>;

const station: Unanswered<IdV1> = {};
/** Whose e-mail the latest new station was sent with. */
let owner = '';
/** Devices that were sent without an answer, and where to. */
let unanswered: { stationId?: IdV1; serials: readonly string[] } = { serials: [] };

export function forgetUnanswered(): void {
  station.current = undefined;
  unanswered = { serials: [] };
}

/** Nothing where more stations have a similar name than one page shows: none of them is ever taken for the new one. */
async function stationsNamed(name: string): Promise<IdV1[] | undefined> {
  const { content, totalPageCount } = await getBaseStationList({ pageNum: 1, pageSize: 50, name });
  return totalPageCount > 1 ? undefined : content.filter((each) => each.name === name).map(({ id }) => id);
}

/** Creates a station once, though its answer may be lost, and gives its id. */
export function createStation(draft: StationDraft, { id: userId }: SysUserVO): Promise<IdV1> {
  return createOnce(station, draft.name ?? '', {
    named: stationsNamed,
    add: () => {
      owner = draft.email ?? '';
      return addStation({ ...newStation(draft), userId });
    },
    // Made without an e-mail it is the user's own, which an empty one would end.
    edit: (id) => updateStationInfo({ ...sentFields(draft), email: draft.email || (owner ? '' : undefined), id }),
  });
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
