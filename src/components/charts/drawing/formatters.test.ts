import { type DrawnPoint, type Formatter, formatterFunction } from './formatters';

type Text = (value: unknown) => string;
const textOf = (formatter: Formatter, value: unknown, language = 'en') =>
  (formatterFunction(formatter, language, 200) as Text)(value);

it.each([
  [
    'kW',
    'en',
    { 0: '0.00', 999: '999.00', 1000: '1K', 1500000: '1.5M', 7654321: '7.654M', 2e9: '2G', '-2500': '-2.5K' },
  ],
  ['kW', 'de', { 12.5: '12,50', 1500: '1,5K', 150000000: '150M' }],
  ['%', 'de', { 20: '20', 37.6: '38' }],
])('labels an axis of %s in %s', (unit, language, labels) => {
  const found = Object.keys(labels).map((value) => [
    value,
    textOf({ run: 'axisLabel', unit, isPlain: false }, Number(value), language),
  ]);
  expect(Object.fromEntries(found)).toEqual(labels);
});

it('labels a plain axis with a point in every language', () => {
  const label = (value: number) => textOf({ run: 'axisLabel', unit: 'kW', isPlain: true }, value, 'de');
  expect([12.5, 1500].map(label)).toEqual(['12.50', '1.5k']);
});

it('labels prices that are drawn a thousandfold', () => {
  const label = (value: number) => textOf({ run: 'thousandth' }, value, 'de');
  expect([180, 1250, -35.5].map(label)).toEqual(['0,18', '1,25', '-0,036']);
});

const point = (seriesName: string, data: Partial<DrawnPoint>) => ({
  marker: '',
  seriesName,
  data: { name: '12:00', value: 1, convertValue: String(data.value ?? 1), ...data },
});
const plainText = (html: string) =>
  html
    .replace(/<[^>]*>/g, '|')
    .replace(/\|+/g, '|')
    .replace(/\u00A0/g, ' ');

it.each([
  [2, 'Battery:  2 kW|out|'],
  [-2, 'Battery:  -2 kW|in|'],
  [0, 'Battery:  0 kW|'],
  ['--', 'Battery:  --|'],
])('a tooltip says what a value of %s means', (value, text) => {
  const html = textOf({ run: 'tooltip', signText: 'below' }, [point('Battery,kW, out, in', { value })]);
  expect(plainText(html)).toBe(`|12:00|${text}`);
});

it('a tooltip that would be higher than the chart has its rows side by side', () => {
  const columns = (count: number, name: string) =>
    /columns:(\d)/.exec(textOf({ run: 'tooltip', signText: 'below' }, Array(count).fill(point(name, {}))))?.[1];
  expect([columns(8, 'PV,kW,,'), columns(9, 'PV,kW,,'), columns(5, 'Grid,kW, out, in')]).toEqual(['1', '2', '2']);
});

it('a tooltip shows names from the server as text', () => {
  const bad = '<img src=x onerror=alert(1)>"';
  const data = { name: bad, toUText: bad, toUColor: bad, value: bad };
  const html = textOf({ run: 'tooltip', signText: 'afterUnit' }, [point([bad, bad, bad, bad].join(), data)]);
  expect(html).not.toContain('<img');
  // Heading, mode and its colour, caption, value, unit and, for what is no number, no sign text.
  expect(html.split('&lt;img src=x onerror=alert(1)&gt;&quot;')).toHaveLength(6 + 1);
});

it('tells the mode of an hour, and nothing where there is none', () => {
  const told = (data: Partial<DrawnPoint>) => plainText(textOf({ run: 'mode' }, [point('Price', data)]));
  expect([told({ toUText: 'Feed-in', toUColor: '#fff' }), told({})]).toEqual(['|Feed-in|', '']);
});
