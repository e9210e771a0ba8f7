import { serverTime } from './serverTime';
import { selectedStation, userInfo } from './sessionGlobals';
import { rememberStationDate, stationToday } from './stationToday';

afterEach(() => {
  selectedStation.stationDate = null;
  userInfo.dateType = '';
  jest.useRealTimers();
});

it('takes the day from the station, and from the phone only without one', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59) });
  expect(stationToday()).toBe('2026-12-31');
  selectedStation.stationDate = '2027-01-01';
  expect(stationToday()).toBe('2027-01-01');
  selectedStation.stationDate = '2027.01.01';
  expect(stationToday()).toBe('2027-01-01');
});

it('goes on with the days while the app rests', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 28, 23) });
  // West of the phone, whose clock changes in the second night.
  rememberStationDate('2026.03.27');
  expect(stationToday()).toBe('2026-03-27');
  jest.setSystemTime(new Date(2026, 2, 30, 0, 5));
  expect(stationToday()).toBe('2026-03-29');
});

it.each([
  ['2024-05-01 14:03:27', 'UTC+02:00', '14:03:27 01.05.2024 UTC+02:00'],
  ['2024-05-01T23:30:00.000+09:00', undefined, '23:30:00 01.05.2024'],
  ['2024.05.01 00:00:05Z', '', '00:00:05 01.05.2024'],
  // A phone in Berlin skips this hour.
  ['2026-03-29 02:30:00', 'UTC+08:00', '02:30:00 29.03.2026 UTC+08:00'],
  [1714565007000, 'UTC+02:00', '14:03:27 01.05.2024 UTC+02:00'],
  [1714565007000, null, '12:03:27 01.05.2024 UTC'],
  ['soon', null, 'soon'],
  [null, 'UTC+02:00', ''],
])('shows the server time %s %s as it stands', (text, zone, shown) => {
  userInfo.dateType = 'DD.MM.YYYY';
  expect(serverTime(text, zone)).toBe(shown);
});
