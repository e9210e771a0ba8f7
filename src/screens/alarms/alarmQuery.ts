import type { AlarmFilter } from '@/api/alarmApi';
import type { FilterRecord } from '@/components/filters/filterRecord';

/** Whose alarms a list shows. */
export type AlarmPlace = 'everywhere' | 'station' | 'device';

/**
 * What the cloud is asked for; nothing while the place has no `id`, that of the station or the device's serial number.
 * The serial number takes the place of the search text, which on a device is for the names of its alarms. What a device
 * told of at another place than its `stationId` is left out.
 */
export function alarmQuery(
  { search = '', alarmName = '', alarmId = '', dateTime = [], type = [] }: FilterRecord,
  place: AlarmPlace,
  id = '',
  stationId = '',
): Omit<AlarmFilter, 'alarmStatus'> | null {
  if (place !== 'everywhere' && !id) return null;
  const [beginQueryTime = '', endQueryTime = ''] = dateTime;
  const isDevice = place === 'device';
  return {
    text: isDevice ? id : search,
    beginQueryTime,
    endQueryTime,
    alarmId,
    alarmName: isDevice ? search : alarmName,
    stationId: { everywhere: '', station: id, device: stationId }[place],
    alarmType: type,
  };
}
