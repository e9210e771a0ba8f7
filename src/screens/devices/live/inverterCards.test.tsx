import { render, screen } from '@testing-library/react-native';
import type { DeviceDetailEntry, DeviceDetailGroup } from '@/api/deviceApi';
import { i18nFormat, setLocalLanguage } from '@/core/i18n/i18nCore';
import { baseFacts } from './baseFacts';
import { readDetail } from './deviceDetail';
import { groupCard, valueText } from './groupCard';
import { inverterCards, summaryLines } from './inverterCards';
import { SubStatusLabel } from './SubStatus';

const entry = (order: number, label: string, value: DeviceDetailEntry['value'], unit = '') => ({
  order,
  label,
  value,
  unit,
});
const group = (order: number, groupName: string, contents: DeviceDetailGroup['contents']): DeviceDetailGroup => ({
  order,
  groupName,
  contents,
});
const cells = (order: number, name: string, unit: string, values: number[]) =>
  group(
    order,
    name,
    values.map((value, index) => entry(index + 1, `L${index + 1}`, value, unit)),
  );
const META = 2147483647;

const base = group(0, 'Base', [
  entry(10, 'Serial', 'A11'),
  entry(20, 'Code', '123456'),
  entry(40, 'Model', 'K2'),
  entry(50, 'Power', 10, 'kW'),
  entry(70, 'Firmware', 'V3.15'),
  entry(80, 'Since', '2025-03-14 09:12:40'),
]);
const update = group(1, 'Update', [entry(1, 'Time', '2025-06-10 13:25:00')]);

interface Storage {
  role?: string;
  battery?: string;
  mode?: string;
}

const storage = ({ role = '', battery = 'Lithium', mode = '' }: Storage = {}) =>
  readDetail([
    base,
    update,
    group(2, 'Running', [entry(20, 'Role', role), entry(100, 'PV', 5.16, 'kW')]),
    group(3, 'Basic', [entry(140, 'Status', 'NORMAL'), entry(160, 'Number', '1')]),
    group(4, 'AC', [cells(1, 'Current', 'A', [15.6, 15, 14]), cells(2, 'Power', 'W', [3600, 3500, 3400])]),
    group(6, 'Battery', [entry(420, 'Type', battery), entry(470, 'Battery power', -1.56, 'kW'), entry(500, 'SOC', 90)]),
    group(7, 'Backup', [cells(0, 'Voltage', 'V', [231.4, 230, 229])]),
    group(8, 'Load', [cells(2, 'Load power', 'kW', [1, 2, 3])]),
    group(9, 'Meter', [entry(710, 'Total', 1.91, 'kW'), cells(2, 'Meter power', 'kW', [0.6, 0.7, 0.6])]),
    group(META, 'META', [entry(1, 'WORK_MODEL', mode)]),
  ]);

const grid = (limit: string) =>
  readDetail([
    base,
    update,
    group(2, 'Running', [entry(100, 'PV', 4.2, 'kW')]),
    group(3, 'Basic', [entry(130, 'Status', 'NORMAL')]),
    group(4, 'AC', [
      cells(1, 'Current', 'A', [6.1, 6, 6.1]),
      group(5, 'Lines', [entry(280, 'L31', 400.1, 'V'), entry(260, 'L12', 400.8, 'V')]),
    ]),
    group(6, 'Meter', [entry(590, 'Total', 2.1, 'kW'), cells(2, 'Meter power', 'kW', [0.7, 0.7, 0.7])]),
    group(7, 'Backup', [entry(630, 'Load', 2.1, 'kW')]),
    group(META, 'META', [entry(1, 'ANTI', limit)]),
  ]);

/** Cards by title, each as the labels of its rows. */
const outline = (cards: ReturnType<typeof inverterCards>) =>
  Object.fromEntries(
    cards.map(({ title, parts }) => [
      title,
      parts.flatMap((part) => (Array.isArray(part) ? part : part.rows).map(({ label }) => label)),
    ]),
  );

const threePhaseStorage = 'A110240000330045';
const threePhaseGrid = 'A100240000312045';

beforeAll(() => setLocalLanguage('en'));

test.each<[string, Storage, object]>([
  ['alone', {}, { Battery: 3, Backup: 5, Meter: 4, number: true }],
  ['a follower', { role: 'DEVICE_ROLE_P_FOLLOWER' }, { Battery: 3, Backup: 4, Meter: undefined, number: false }],
  ['a master', { role: 'DEVICE_ROLE_P_MASTER' }, { Battery: 3, Backup: 4, Meter: 4, number: true }],
  ['without a battery', { battery: 'No_Battery' }, { Battery: 1, Backup: 5, Meter: 4, number: true }],
  ['off the grid', { mode: 'OFF_GRID_MODE' }, { Battery: 3, Backup: 5, Meter: undefined, number: true }],
])('a storage inverter %s', (_name, facts, expected) => {
  const cards = outline(inverterCards(storage(facts), threePhaseStorage));
  const count = (title: string) => cards[title]?.length;
  expect({
    Battery: count('Battery'),
    Backup: count('Backup'),
    Meter: count('Meter'),
    number: cards['Inverter values'].includes('Number'),
  }).toEqual(expected);
});

test('a grid inverter has cards for load and meter only while its export is limited', () => {
  expect(outline(inverterCards(grid('0'), threePhaseGrid))).toEqual({
    'Inverter values': ['Status', 'SN', 'Model', 'Firmware', 'PV'],
    'AC values': ['Current (A)', 'Line voltage (V)'],
  });
  expect(outline(inverterCards(grid('1'), threePhaseGrid))).toMatchObject({
    Backup: ['Load power'],
    Meter: ['Total', 'Meter power L1', 'Meter power L2', 'Meter power L3'],
  });
});

test('line voltages are found by order, whatever is missing', () => {
  const [, ac] = inverterCards(grid('0'), threePhaseGrid);
  expect(ac.parts[1]).toEqual({
    heads: ['L12', 'L23', 'L31'],
    rows: [{ label: 'Line voltage (V)', values: [400.8, null, 400.1] }],
  });
});

test('the summary of each kind, and of a reply that lacks everything', () => {
  const lines = (detail: Parameters<typeof summaryLines>[0], sn: string) =>
    summaryLines(detail, sn).map(({ label, value }) => `${label}: ${value}`.replace('\u00A0', ' '));
  expect(lines(storage(), threePhaseStorage)).toEqual(['PV power: 5.16 kW', 'SOC: 90%', 'Battery power: -1.56 kW']);
  expect(lines(grid('0'), threePhaseGrid)).toEqual(['PV power: 4.2 kW']);
  expect(lines(readDetail([]), threePhaseGrid)).toEqual(['PV power: --']);
  const empty = readDetail([base, update, group(4, 'AC', []), group(6, 'Battery', [])]);
  expect(Object.keys(outline(inverterCards(empty, threePhaseStorage)))).toEqual(['Inverter values']);
});

test.each(['en', 'zh', 'de', 'hu'])(
  'the rows named by the client tell the unit of the reply, in %s',
  async (language) => {
    await setLocalLanguage(language);
    const cards = outline(inverterCards(storage(), threePhaseStorage));
    const captions = [cards[i18nFormat('inverter.inverterAlternatingCurrentParam')][1], cards.Backup[0]];
    await setLocalLanguage('en');
    expect(captions).toEqual([expect.stringMatching(/^[^(]+ \(W\)$/), expect.stringMatching(/^[^(]+ \(V\)$/)]);
  },
);

test('a row that is to stay as it was sent keeps its point in German', async () => {
  await setLocalLanguage('de');
  const texts = (['sent', 'quantity'] as const).map((form) => valueText({ value: '1.10', unit: 'kWh' }, form));
  await setLocalLanguage('en');
  expect(texts).toEqual(['1.10\u00A0kWh', '1,10\u00A0kWh']);
});

test('a missing battery is told in words', () => {
  const card = inverterCards(storage({ battery: 'No_Battery' }), threePhaseStorage).find(
    ({ title }) => title === 'Battery',
  );
  expect(card?.parts).toEqual([[{ label: 'Type', value: 'No battery' }]]);
});

test.each([
  ['Feeds in', 1],
  ['', 0],
])('a state told as "%s" has %i ways to its explanation', (value, count) => {
  const state = entry(145, 'Status', value);
  render(<SubStatusLabel entry={state} />);
  expect(screen.queryAllByRole('button')).toHaveLength(count);
});

test('a group as the server sends it: its state, then what the device is, then its phases', () => {
  const status = group(2, 'Status', [
    entry(-10, 'State', 'FAULT'),
    cells(1, 'Voltage (grid)', 'V', [231.4, 230.9]),
    cells(2, 'Share', '', [1, 2]),
  ]);
  expect(groupCard(readDetail([base, update, status]), status)).toEqual({
    title: 'Status',
    parts: [
      [
        { label: 'State', value: 'FAULT', isStatus: true },
        { label: 'SN', value: 'A11' },
        { label: 'Model', value: 'K2' },
        { label: 'Firmware', value: 'V3.15' },
      ],
      {
        heads: ['L1', 'L2'],
        rows: [
          { label: 'Voltage (grid) (V)', values: [231.4, 230.9] },
          { label: 'Share', values: [1, 2] },
        ],
      },
    ],
  });
});

test('what is known of a device, with the zone of its connection and the purpose of a meter', () => {
  const zone = group(META, 'META', [entry(1, 'connectedInDateUTC', 'UTC+02:00')]);
  const values = (value: DeviceDetailEntry['value'], isMeter: boolean) =>
    baseFacts(
      readDetail([group(0, '', [entry(50, 'A', value, 'kW'), ...base.contents.slice(-1)]), update, zone]),
      isMeter,
    ).map((fact) => fact.value);
  expect(values(10, false)).toEqual(['10\u00A0kW', '09:12:40 2025.03.14 UTC+02:00']);
  expect(values(null, false)[0]).toBe('--');
  expect(values('onlineMeter', true)[0]).toBe('Grid meter');
});
