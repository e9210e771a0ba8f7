import { storageInverter } from '../deviceConditions';
import { choice, number, options } from '../settingBuilders';
import { is, isNot, version } from '../settingConditions';
import type { CurrentValue, RangeText, SettingContext, SettingTable } from '../settingTypes';

const smart = [is('LoadControlMode', 2)];
const controlled = [...smart, isNot('ControlTypeMode3', 0)];

const upToRatedPower = ({ capacity }: SettingContext): RangeText => (capacity ? `[0, ${capacity}]` : '[0, ∞)');

/** The longest daily run has to exceed the shortest single run; a time of 0 or one that is not known does not count. */
const runTimeConflict = (once: number | CurrentValue, daily: number | CurrentValue) =>
  Number(once) && Number(daily) && Number(once) >= Number(daily)
    ? 'OnceRunTimeMinMode3.OnedayRunTimeMaxMode3'
    : undefined;

/** A load that the inverter switches through its output DO1. */
export const loadSettings = {
  LoadControlMode: choice(
    'LoadControlMode',
    options([0, 'LoadControlMode.Off'], [1, 'LoadControlMode.ManualMode'], [2, 'LoadControlMode.SmartMode']),
    [storageInverter, version('arm>=1.22')],
    { extraDesc: 'LoadControlMode.settingValueDesc' },
  ),
  ManualModeRelayStatus: choice(
    'ManualModeRelayStatus',
    options(
      [0, 'LoadControlMode.Off', 'LoadControlMode.Off.desc'],
      [1, 'LoadControlMode.On', 'LoadControlMode.On.desc'],
    ),
    [is('LoadControlMode', 1)],
  ),
  ControlTypeMode3: choice(
    'ControlTypeMode3',
    options(
      [0, 'LoadControlMode.Off'],
      [1, 'ControlTypeMode3.feedPowerControl', 'ControlTypeMode3.feedPowerControl.desc'],
      [2, 'ControlTypeMode3.socControl', 'ControlTypeMode3.socControl.desc'],
    ),
    smart,
  ),
  ExportPowerThresholdMode3: number('ExportPowerThresholdMode3', upToRatedPower, 'W', 1, [
    ...smart,
    is('ControlTypeMode3', 1),
  ]),
  ImportPowerThresholdMode3: number('ImportPowerThresholdMode3', upToRatedPower, 'W', 1, controlled, {
    extraDesc: 'ImportPowerThresholdMode3Desc',
  }),
  StartSocMode3: number('StartSocMode3', '[0.00, 100.00]', '%', 100, [...smart, is('ControlTypeMode3', 2)]),
  RecoverySocMode3: number('RecoverySocMode3', '[0.00, 100.00]', '%', 100, controlled, {
    extraDesc: 'RecoverySocMode3Desc',
  }),
  OnceRunTimeMinMode3: number('OnceRunTimeMinMode3', '[0, 120]', 'min', 1, controlled, {
    extraDesc: 'OnceRunTimeMinMode3Desc',
    crossCheck: (once, { current }) => runTimeConflict(once, current('OnedayRunTimeMaxMode3')),
  }),
  OnedayRunTimeMaxMode3: number('OnedayRunTimeMaxMode3', '[1, 1440]', 'min', 1, controlled, {
    extraDesc: 'OnedayRunTimeMaxMode3Desc',
    crossCheck: (daily, { current }) => runTimeConflict(current('OnceRunTimeMinMode3'), daily),
  }),
  TimingControll: {
    type: 'button',
    title: 'TimingControll',
    route: '/screens/paramsController/loadManageTimeControll',
    extraDesc: 'TimingControllDesc',
    prejudgement: smart,
  },
} satisfies SettingTable;
