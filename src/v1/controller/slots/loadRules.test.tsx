import { afterChange, getEditCommandList } from '../commands';
import type { SettingConfigItem } from '../types';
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
  const state = { catalogue: { settingMap: Object.fromEntries(items) }, values: byPower, edits: {} };
  const edits = changes.reduce(
    (before, [code, value]) => afterChange({ ...state, edits: before }, loadRules, code, value),
    {},
  );
  const list = getEditCommandList({ ...state, edits }, loadRules);
  expect(Object.fromEntries(list.map(({ settingCode, value }) => [settingCode, value]))).toEqual(sent);
});
