import dayjs from 'dayjs';
import type { StationCurrentInfo } from '@/api/types';
import { stationHeaderInfo } from './StationHeaderInfo';

const weather = { weatherIcon: '305', weather: '24', weatherUnit: '°C' };

it.each<[Partial<StationCurrentInfo>, object]>([
  [{}, { weatherIcon: null, weather: '--', date: '--', currentPower: '--', currentPowerUnit: 'kW', address: '--' }],
  [{ weatherInfoPCList: [] }, { weatherIcon: null, weather: '--' }],
  [{ weatherInfoPCList: [weather] }, { weatherIcon: '305', weather: '24\u00A0°C' }],
  [{ weatherInfoPCList: [{ ...weather, weatherUnit: '' }] }, { weatherIcon: '305', weather: '--' }],
  // The charts wait for the date.
  [{ stationDate: '' }, { stationDate: dayjs().format('YYYY-MM-DD') }],
  [{ joinGridDate: '2023-04-18' }, { date: '18.04.2023' }],
  [
    { currentPower: 0, treeEquals: 0 },
    { currentPower: 0, treeEquals: 0 },
  ],
  [{ co2Reduction: null, co2ReductionUnit: 't' }, { co2Reduction: '-- t' }],
  [{ coalReduction: 0, coalReductionUnit: 't' }, { coalReduction: '0 t' }],
])('%j', (info, shown) => {
  expect(stationHeaderInfo(info as StationCurrentInfo, 'DD.MM.YYYY')).toMatchObject(shown);
});
