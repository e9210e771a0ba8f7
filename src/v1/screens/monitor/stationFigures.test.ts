import { stationFigures } from './stationFigures';

const now = Date.parse('2025-06-10 14:00:00');

test.each([
  ['a running station', 1, '2025-06-10 14:05:00', 3.42, 20.48],
  ['one on the other side of the earth', 1, '2025-06-09 15:00:00', 3.42, 20.48],
  ['one whose data are old', 1, '2025-06-07 14:05:00', 3.42, null],
  ['one whose old time has dots', 1, '2025.06.07 14:05:00', 3.42, null],
  ['one whose time is told in the pattern of its organisation', 1, '14:05:00 10.06.2025', 3.42, 20.48],
  ['one that never sent any', 1, '', 3.42, null],
  ['an offline station', 3, '2025-06-10 09:00:00', null, 20.48],
])('%s', (_, powerStationStatus, powerStationRTCTime, power, today) => {
  const station = { id: 1, currentPower: 3.42, ecurrent: 20.48, powerStationStatus, powerStationRTCTime };
  expect(stationFigures(station, now)).toMatchObject({ currentPower: power, todayGe: today });
});
