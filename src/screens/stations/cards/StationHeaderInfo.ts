import dayjs from 'dayjs';
import type { StationCurrentInfo } from '@/api/types';
import { inUnit } from '@/core/format/formatHelpers';

/** A station's header figures as the cards of its page show them. */
export interface StationHeaderInfo {
  /** Null hides the weather. */
  weatherIcon: string | null;
  weather: string;
  date: string;
  currentPower: string | number;
  currentPowerUnit: string;
  status: string;
  installedCapacityStr: string;
  todayGeCapacityStr: string;
  batteryCapacityStr: string;
  address: string;
  co2Reduction: string;
  treeEquals: string | number;
  coalReduction: string;
  stationDate: string;
}

const withUnit = (value: unknown, unit?: string) => (unit ? `${value ?? '--'} ${unit}` : `${value ?? '--'}`);

/** The date at the station, unless the reply lacks it or has something else in its place. */
export const toldDate = (date: unknown) => (typeof date === 'string' && date ? date : null);

/** `datePattern` is the user's own, such as "DD.MM.YYYY". */
export function stationHeaderInfo(info: StationCurrentInfo, datePattern: string): StationHeaderInfo {
  const weather = info.weatherInfoPCList?.[0];
  return {
    weatherIcon: weather?.weatherIcon || null,
    weather: weather?.weather && weather.weatherUnit ? inUnit(weather.weather, weather.weatherUnit) : '--',
    date: info.joinGridDate ? dayjs(info.joinGridDate).format(datePattern || 'YYYY.MM.DD') : '--',
    currentPower: info.currentPower ?? '--',
    currentPowerUnit: info.currentPowerUnit ?? 'kW',
    status: info.status,
    installedCapacityStr: info.installedCapacityStr ?? '--',
    todayGeCapacityStr: info.powerGenerationTodayStr,
    batteryCapacityStr: info.batteryCapacityStr,
    address: info.address ?? '--',
    co2Reduction: withUnit(info.co2Reduction, info.co2ReductionUnit),
    treeEquals: info.treeEquals ?? '--',
    coalReduction: withUnit(info.coalReduction, info.coalReductionUnit),
    // The charts wait for it.
    stationDate: toldDate(info.stationDate) ?? dayjs().format('YYYY-MM-DD'),
  };
}
