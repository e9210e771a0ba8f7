import { afterChange, changesFor, getEditCommandList, settled } from '../commands';
import type { SendItem, SettingConfigItem } from '../types';
import { loadRules } from './loadRules';

const switches = ['manualModeRelayStatus', 'controlTypeMode3', 'controlTypeMode3SOC'];
const items = loadRules.codes.map((settingCode): [string, SettingConfigItem] => [
  settingCode,
  {
    settingCode,
    settingValueType: switches.includes(settingCode) ? 'boolean' : 'int',
    settable: true,
  },
]);
const byPower = {
  loadControlMode: 2,
  manualModeRelayStatus: 0,
  controlTypeMode3: 1,
  controlTypeMode3SOC: 0,
  exportPowerThresholdMode3: 2000,
  startSocMode3: 80,
  onceRunTimeMinMode3: 30,
  onedayRunTimeMaxMode3: 240,
  importPowerThresholdMode3: 500,
  recoverySocMode3: 50,
};

const catalogue = { settingMap: Object.fromEntries(items) };
const sentOf = (list: readonly SendItem[] = []) =>
  Object.fromEntries(list.map(({ settingCode, value }) => [settingCode, value]));

const shared = { onceRunTimeMinMode3: '40' };
test.each<[string, [code: string, value: string][], object]>([
  ['one trigger takes over', [['controlTypeMode3SOC', '1']], { controlTypeMode3SOC: 1, controlTypeMode3: 0 }],
  [
    'what was typed for both goes along',
    [...Object.entries(shared), ['controlTypeMode3SOC', '1']],
    { ...shared, controlTypeMode3SOC: 1, controlTypeMode3: 0 },
  ],
  [
    'without a trigger nothing typed is left',
    [...Object.entries(shared), ['exportPowerThresholdMode3', '1'], ['controlTypeMode3', '0']],
    { controlTypeMode3: 0 },
  ],
  ['nor in another mode', [...Object.entries(shared), ['loadControlMode', '1']], { loadControlMode: '1' }],
  [
    'nor is the relay',
    [
      ['loadControlMode', '1'],
      ['manualModeRelayStatus', '1'],
      ['loadControlMode', '2'],
    ],
    {},
  ],
  ['the longest time a day has to exceed the shortest run', [['onedayRunTimeMaxMode3', '30']], {}],
  ['an empty one does not', [['onedayRunTimeMaxMode3', ''], ...Object.entries(shared)], {}],
])('%s', (_, changes, sent) => {
  const state = { catalogue, values: byPower, edits: {} };
  const edits = changes.reduce(
    (before, [code, value]) => afterChange({ ...state, edits: before }, loadRules, code, value),
    {},
  );
  expect(sentOf(getEditCommandList({ ...state, edits }, loadRules))).toEqual(sent);
});

test('a trigger of which nothing is known is switched off by the other one', () => {
  const { controlTypeMode3, controlTypeMode3SOC, ...values } = byPower;
  const state = { catalogue, values, edits: {} };
  const edits = afterChange(state, loadRules, 'controlTypeMode3SOC', '1');
  // Whichever was changed first.
  expect(Object.entries(sentOf(getEditCommandList({ ...state, edits }, loadRules)))).toEqual([
    ['controlTypeMode3', 0],
    ['controlTypeMode3SOC', 1],
  ]);
});

test('what the device holds by now decides what is written', () => {
  const off = { ...byPower, controlTypeMode3: 0 };
  const state = { catalogue, values: off, edits: { controlTypeMode3SOC: '1', onceRunTimeMinMode3: '100' } };
  const both = { controlTypeMode3SOC: 1, onceRunTimeMinMode3: '100' };
  expect(sentOf(changesFor(off, state, loadRules))).toEqual(both);
  expect(sentOf(changesFor(byPower, state, loadRules))).toEqual({ ...both, controlTypeMode3: 0 });
  expect(changesFor({ ...off, onedayRunTimeMaxMode3: 60 }, state, loadRules)).toBeUndefined();
});

test.each<[string, object, object]>([
  ['the load is switched by hand by now', { loadControlMode: 1 }, {}],
  ['no trigger is on any more', { controlTypeMode3: 0 }, {}],
  ['the other trigger is on by now', { controlTypeMode3: 0, controlTypeMode3SOC: 1 }, shared],
])('what a reading hides is not written: %s', (_, changed, sent) => {
  const edits = { ...shared, exportPowerThresholdMode3: '3000' };
  const state = { catalogue, values: byPower, edits };
  const now = { ...byPower, ...changed };
  expect(settled({ ...state, values: now }, loadRules)).toEqual(sent);
  expect(sentOf(changesFor(now, state, loadRules))).toEqual(sent);
});

test('the threshold of a trigger that gives way to the other one is written', () => {
  const state = { catalogue, values: byPower, edits: { exportPowerThresholdMode3: '3000' } };
  const edits = afterChange(state, loadRules, 'controlTypeMode3SOC', '1');
  const sent = { exportPowerThresholdMode3: '3000', controlTypeMode3SOC: 1, controlTypeMode3: 0 };
  expect(sentOf(changesFor(byPower, { ...state, edits }, loadRules))).toEqual(sent);
  expect(changesFor({ ...byPower, loadControlMode: 1 }, { ...state, edits }, loadRules)).toEqual([]);
});
