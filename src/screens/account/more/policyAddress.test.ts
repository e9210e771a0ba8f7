import { policyAddress } from './policyAddress';

const page = 'https://portal.example/terms.html?';

const queryOf = (reader: Parameters<typeof policyAddress>[1]) =>
  policyAddress(page, reader)
    .slice(page.length)
    .split('&')
    .map((part) => part.split(/=(.*)/s).slice(0, 2))
    .map(([key, value]) => [key, key === 'locale' ? value : atob(value)]);

test('names the language and the time of consent as the user reads times', () => {
  expect(queryOf({ locale: 'de', agreeTime: '2025-01-05 09:30:00', dateType: 'DD.MM.YYYY' })).toEqual([
    ['locale', 'de'],
    ['showTitle', 'hide'],
    ['showTime', 'show'],
    ['time', expect.stringMatching(/^09:30:00 05\.01\.2025 UTC[+-]\d\d:\d\d$/)],
    ['formartStr', 'DD.MM.YYYY'],
  ]);
});

test('hides the time before consent', () => {
  expect(queryOf({ locale: '', agreeTime: '', dateType: 'YYYY.MM.DD' })).toEqual([
    ['locale', 'en'],
    ['showTitle', 'hide'],
    ['showTime', 'hide'],
    ['time', expect.stringMatching(/^Invalid Date UTC/)],
    ['formartStr', 'YYYY.MM.DD'],
  ]);
});
