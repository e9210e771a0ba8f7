import dayjs from 'dayjs';
import type { StationCard } from '@/api/types';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { OFFLINE, stationStatesV1 } from '@/v1/stations/stationCodes';

/** No time zone explains a clock that is further behind: the figure is then not today's. */
const HOURS_BEHIND = 48;

/** A time in the organisation's own pattern, which may begin with the day or the hour, tells nothing of its age. */
const isOfToday = ({ powerStationRTCTime: time }: StationRecordV1, now: number) =>
  !!time &&
  !(/^\d{4}\D/.test(time) && dayjs(now).diff(time.replace(/^(\d+)\D(\d+)\D/, '$1-$2-'), 'hour') > HOURS_BEHIND);

/** A station's figures for its card; what is not known is null. */
export const stationFigures = (station: StationRecordV1, now = Date.now()): StationCard => ({
  stationName: station.name || '--',
  address: station.approximateAddress || '--',
  imgUrl: station.powerStationPhotos,
  status: stationStatesV1[station.powerStationStatus ?? '']?.sign ?? '',
  currentPower: station.powerStationStatus === OFFLINE ? null : (station.currentPower ?? null),
  currentPowerUnit: 'kW',
  capacity: station.componentCapacity ?? null,
  capacityUnit: 'kWp',
  todayGe: isOfToday(station, now) ? (station.ecurrent ?? null) : null,
  todayGeUnit: 'kWh',
});
