import { validatorsV1 } from './validatorsV1';

/** What passes, and what does not. */
const cases: Partial<Record<keyof typeof validatorsV1, [unknown[], unknown[]]>> = {
  email: [
    ['owner@plant.example', '"the owner"@plant.example', 'a@[10.0.0.1]'],
    ['', undefined, 'a@plant.x', 'a b@plant.example'],
  ],
  password: [
    ['Sunny7', 'Sunny!'],
    ['SunnyD', 'sunny7!', 'Sun7y', 'Sunny 7', 'Sunny7*', 'Sunny78901234567890'],
  ],
  code: [['012345'], ['12345', '12345a', '']],
  mobile: [
    ['13012345678', '14512345678', '16712345678', '17812345678'],
    ['14412345678', '16312345678', '17912345678', '1301234567'],
  ],
  landline: [
    ['010-12345678', '0512-1234567-123'],
    ['01012345678', '010-12345678-12'],
  ],
  idCard: [
    ['11010519491231002X', '110105194912310021'],
    ['01010519491231002X', '11010519491331002X', '11010519491231002x'],
  ],
  carNo: [
    ['京A12345', '粤B1234学', '沪AD12345', '沪A12345D', '使A12345'],
    ['京A1234', '京A1234I', '京112345', '沪A1234D5'],
  ],
  url: [
    ['https://plant.energy', 'http://me:key@10.0.0.1:8080/a/b/', 'rtsp://roof.plant.energy/live?x=1'],
    ['plant.energy', 'file://plant.energy', 'https://plant', 'https://plant.energy/a b'],
  ],
  number: [
    ['1', '-1.5', '+.5', '1.', '1.5e+3'],
    ['', '1,5', '.', '15e+3'],
  ],
  digits: [['007'], ['', '-1']],
  amount: [
    ['12', '1,234.5', '0.05', '1234567'],
    ['0', '012', '1,23', '1.234', '12,'],
  ],
  date: [
    ['2026-02-28', '1767225600000'],
    ['', 'soon'],
  ],
  dateISO: [
    ['2026-1-31', '2026/01-09'],
    ['2026-13-01', '26-01-01', '2026-01-32'],
  ],
  chinese: [['电站'], ['', '电站1']],
  letter: [['', 'aZ'], ['a1']],
  enOrNum: [['', 'a1'], ['a-1']],
  empty: [
    [undefined, null, '', ' \t\r\n', false, 0, Number.NaN, [], {}],
    ['a', true, 5, [0], { a: 1 }, () => {}],
  ],
  jsonString: [
    ['{}', '[1]'],
    ['null', '1', '"a"', 'true', '{', {}],
  ],
  object: [[{}], [[], null, new Date(), Promise.resolve()]],
  // biome-ignore lint/suspicious/noThenProperty: this is what it looks for
  promise: [[{ then() {}, catch() {} }], [Promise.resolve(), null, {}]],
  regExp: [[/a/], [null, '/a/']],
  image: [['https://plant.example/roof.PNG?size=2'], ['roof', 'roof?name=a.png']],
  video: [['roof.mp4?t=1', 'show?file=roof.MOV'], ['roof.png']],
};

test.each(Object.entries(cases))('%s', (name, [good, bad]) => {
  const isGood = validatorsV1[name as keyof typeof cases] as (value: unknown) => boolean;
  expect(good.filter((value) => !isGood(value))).toEqual([]);
  expect(bad.filter((value) => isGood(value))).toEqual([]);
});

test('limits count themselves in', () => {
  const { range, rangeLength, code } = validatorsV1;
  expect([1, 2, 4, 5].map((value) => range(value, [2, 4]))).toEqual([false, true, true, false]);
  expect(['a', 'ab', 'abcd', 'abcde'].map((value) => rangeLength(value, [2, 4]))).toEqual([false, true, true, false]);
  expect([code('1234', 4), code('123456', 4)]).toEqual([true, false]);
});
