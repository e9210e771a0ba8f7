import { serverTime } from './serverTime';
import { userInfo } from './sessionGlobals';
import { rememberStationDate, rememberStationZone, stationToday } from './stationToday';

afterEach(() => {
  userInfo.dateType = '';
  jest.useRealTimers();
});

it('takes the day from the station, and from the phone only while nothing else is known', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59) });
  expect(stationToday('lane')).toBe('2026-12-31');
  rememberStationZone('lane', 'UTC+02:00');
  expect(stationToday('lane')).toBe('2027-01-01');
  rememberStationDate('lane', '2027-01-02');
  expect(stationToday('lane')).toBe('2027-01-02');
  rememberStationDate('lane', '2027.01.01');
  expect(stationToday('lane')).toBe('2027-01-01');
  // That of one station is not that of another.
  expect(stationToday('farm')).toBe('2026-12-31');
});

it('goes on with the days while the app rests', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 28, 23) });
  // West of the phone, whose clock changes in the second night.
  rememberStationDate('hill', '2026.03.27');
  expect(stationToday('hill')).toBe('2026-03-27');
  jest.setSystemTime(new Date(2026, 2, 30, 0, 5));
  expect(stationToday('hill')).toBe('2026-03-29');
});

// The phone is in Berlin, at UTC+01:00.
it.each([
  [
    'the evening before, at a station where it was morning',
    'UTC+10:30',
    '2026-01-12',
    '2026-01-11T22:00Z',
    '2026-01-12T07:00Z',
    '2026-01-12',
  ],
  [
    'midnight at the station, not yet on the phone',
    'UTC+02:00',
    '2026-01-11',
    '2026-01-11T20:00Z',
    '2026-01-11T22:30Z',
    '2026-01-12',
  ],
  [
    'midnight on the phone, not yet at the station',
    'UTC+00:00',
    '2026-01-11',
    '2026-01-11T20:00Z',
    '2026-01-11T23:30Z',
    '2026-01-11',
  ],
])('counts the nights of the station: %s', (_, zone, told, toldAt, now, today) => {
  jest.useFakeTimers({ now: new Date(toldAt) });
  rememberStationDate('lake', told);
  rememberStationZone('lake', zone);
  jest.setSystemTime(new Date(now));
  expect(stationToday('lake')).toBe(today);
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
