import { areasOnAxis } from './areasOnAxis';

const everyHour = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);
const inSpring = everyHour.filter((time) => time !== '02:00');
const inAutumn = everyHour.flatMap((time) => (time === '02:00' ? [time, time] : [time]));

/** The areas as the labels where they start and end. */
const placesOf = (times: string[], from: string, to: string) =>
  areasOnAxis([[{ xAxis: from }, { xAxis: to }]], times).map((ends) => ends.map(({ xAxis }) => xAxis));

it.each([
  ['lies where its times stand', everyHour, '10:00', '12:00', [[10, 12]]],
  [
    'is cut in two at midnight',
    everyHour,
    '22:00',
    '06:00',
    [
      [0, 6],
      [22, 23],
    ],
  ],
  ['ends at the last label', everyHour, '20:00', '24:00', [[20, 23]]],
  ['may end at midnight', everyHour, '20:00', '00:00', [[20, 23]]],
  ['may end a minute before', everyHour, '20:00', '23:59', [[20, 23]]],
  ['covers a whole day', everyHour, '00:00', '00:00', [[0, 23]]],
  ['ends between two labels', everyHour, '10:00', '11:30', [[10, 12]]],
  ['is left out when it has no length', everyHour, '10:00', '10:00', []],
  ['is left out when nothing follows its start', everyHour, '23:00', '24:00', []],
  ['skips the hour that spring leaves out', inSpring, '01:00', '04:00', [[1, 3]]],
  ['vanishes with that hour', inSpring, '02:00', '03:00', []],
  ['covers both hours of autumn', inAutumn, '02:00', '03:00', [[2, 4]]],
  ['stands right after them', inAutumn, '10:00', '12:00', [[11, 13]]],
  ['is left out without an axis', [], '10:00', '12:00', []],
])('a period %s', (_, times, from, to, places) => {
  expect(placesOf(times, from, to)).toEqual(places);
});
