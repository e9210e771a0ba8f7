import { formatEnableBits } from './formatEnableBits';
import { isTimeOverlap, isTimeRangeOverlap, type Period, periodsMeet } from './timeOverlap';
import { formaTime, parseHexToTimeStr, readTime, timeOfWord, wordOfTime } from './timeWords';

const periods = (...texts: string[]) => texts.map((text) => ({ startTime: text.slice(0, 5), endTime: text.slice(6) }));

const overlapping = { flag: true, tip: 'directConnection.chargeManager.daySelectError' };
const repeated = { flag: true, tip: 'directConnection.chargeManager.startAndEndTimeCannotRepeated' };

test.each([
  [['22:00-02:00', '01:00-03:00'], overlapping],
  [['22:00-02:00', '02:00-22:00'], { flag: false }],
  [['06:00-08:00', '08:00-10:00', '07:00-07:30'], overlapping],
  [['10:00-10:00', '12:00-13:00'], repeated],
  [['06:00-08:00', '10:00-10:00', '07:00-07:30'], repeated],
  [['06:00-08:00', '07:00-07:30', '10:00-10:00'], overlapping],
  [['06:00-08:00'], false],
])('periods %j: %j', (texts, result) => {
  expect(isTimeOverlap(periods(...texts))).toEqual(result);
});

test('periods that the cloud tells without times meet nothing', () => {
  const untold = { startTime: null, endTime: undefined } as unknown as Period;
  expect(isTimeOverlap([untold, untold, ...periods('06:00-08:00')])).toEqual({ flag: false });
});

test.each([
  ['07:00', '09:00', true],
  ['08:00', '22:00', false],
  ['23:30', '00:30', true],
  ['12:00', '12:00', true],
  ['--:--', '09:00', false],
])('a new period from %s to %s overlaps: %p', (start, end, overlaps) => {
  expect(isTimeRangeOverlap(periods('06:00-08:00', '00:00-00:00', '22:00-06:00'), start, end)).toBe(overlaps);
});

test.each([
  ['08:00-10:00', '10:00-12:00', true],
  ['08:00-10:00', '10:01-12:00', false],
  ['22:00-02:00', '01:00-03:00', true],
  ['23:00-23:30', '22:00-06:00', true],
  ['06:01-21:59', '22:00-06:00', false],
  ['23:00-00:00', '00:00-01:00', true],
  ['00:00-00:00', '10:00-12:00', false],
  ['22:00-02:00', '22:00-02:00', true],
  ['--:--', '10:00-12:00', true],
])('%s and %s meet: %p', (one, other, meet) => {
  const [a, b] = periods(one, other) as [Period, Period];
  expect([periodsMeet(a, b), periodsMeet(b, a)]).toEqual([meet, meet]);
});

test('a period may have keys of its own', () => {
  expect(isTimeRangeOverlap([{ from: '06:00', to: '08:00' }], '07:00', '09:00', 'from', 'to')).toBe(true);
});

test('times and their register words', () => {
  expect(['00:00', '08:30', '23:59'].map(wordOfTime)).toEqual([0, 2078, 5947]);
  expect([0, 2078, 5947, 65535, 8 * 256 + 60].map(timeOfWord)).toEqual(['00:00', '08:30', '23:59', '--:--', '--:--']);
  expect([formaTime({ time1: 7, time2: '5' }), formaTime({})]).toEqual(['07:05', '']);
  expect(['0A1E', '1700', '', 'zz00', 'FFFF'].map((text) => parseHexToTimeStr(text))).toEqual([
    '10:30',
    '23:00',
    '--:--',
    '--:--',
    '--:--',
  ]);
});

test("the words of a device's clock", () => {
  const time = { year: 24, month: 5, day: 12, hour: 14, minute: 30, second: 0 };
  expect(readTime(0x1805, 0x0c0e, 0x1e00)).toEqual(time);
});

test('enable bits come lowest first', () => {
  expect([formatEnableBits(2), formatEnableBits(5), formatEnableBits(5, 4)]).toEqual([
    ['0', '1'],
    ['1', '0'],
    ['1', '0', '1', '0'],
  ]);
});
