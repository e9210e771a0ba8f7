import { keysAfter, number, toggle } from '../settingBuilders';
import { is, version } from '../settingConditions';
import type { NumberSetting, SettingTable, Visibility } from '../settingTypes';

const text = keysAfter('directConnection.ProtectionParameters.');
type Title = Parameters<typeof text>[0];

const voltage = (key: Title) => number(text(key), '[0.0, 300.0]', 'V', 10);
const frequency = (key: Title) => number(text(key), '[45.00, 65.00]', 'Hz', 100);
const tripTime = (key: Title): NumberSetting =>
  number(text(key), '[0, 600000]', 'ms', 1, undefined, { conversion: 'protectionPeriods' });

const overvoltageMean = version('arm >= 1.16');
const sinceReconnection = version('arm >= 1.18');

// The window of grid voltage and frequency in which the inverter connects, and how long it waits before.
const window: Visibility = [sinceReconnection];
type Case = 'NoFault' | 'Fault';
type Threshold<Quantity extends string> = `${Quantity}${'Lower' | 'Upper'}ThresholdFor${Case}`;
const windowVoltage = (code: Threshold<'Voltage'>) =>
  number(`directConnection.${code}`, '[0.0, 300.0]', 'V', 10, window);
const windowFrequency = (code: Threshold<'Frequency'>) =>
  number(`directConnection.${code}`, '[45.00, 65.00]', 'Hz', 100, window);
const windowWait = (code: `WaitingTimeFor${Case}`) => number(`directConnection.${code}`, '[20, 1200]', 's', 1, window);

/** When the inverter leaves the grid, and when it may come back. */
export const protectionSettings = {
  tenMinutesOvervoltageSwitch: toggle(text('10minOVProtection'), [overvoltageMean]),
  tenMinThreshold: number(
    text('10minOVThreshold'),
    '[0.0, 300.0]',
    'V',
    10,
    [is('tenMinutesOvervoltageSwitch', 1), overvoltageMean],
    { rangeStyle: 'hyphen' },
  ),

  undervoltageLimitValue: voltage('undervoltageLimitValue'),
  undervoltageProtectionTime: tripTime('undervoltageProtectionTime'),
  overvoltageLimitValue: voltage('overvoltageLimitValue'),
  overvoltageProtectionTime: tripTime('overvoltageProtectionTime'),
  secondundervoltagevalue: voltage('secondundervoltagevalue'),
  secondundervoltagetime: tripTime('secondundervoltagetime'),
  secondovervoltagevalue: number(text('secondovervoltagevalue'), '[0.0, 320.0]', 'V', 10),
  secondovervoltagetime: tripTime('secondovervoltagetime'),
  underfrequencyLimitValue: frequency('underfrequencyLimitValue'),
  underfrequencyProtectionTime: tripTime('underfrequencyProtectionTime'),
  overfrequencyLimitValue: frequency('overfrequencyLimitValue'),
  overfrequencyProtectionTime: tripTime('overfrequencyProtectionTime'),
  secondunderfrequencyvalue: frequency('secondunderfrequencyvalue'),
  secondunderfrequencytime: tripTime('secondunderfrequencytime'),
  secondoverfrequencyvalue: frequency('secondoverfrequencyvalue'),
  secondoverfrequencytime: tripTime('SecondOverFrequencyTime'),

  reconnectTime: number(text('reconnectTime'), '[20, 1200]', 's', 1),
  ReconnectionLimitEnable: toggle(text('ReconnectionLimitEnable'), window),
  SlowLoadRate: number('directConnection.SlowLoadRate', '[0.0, 100.0]', '%Pn/min', 10, [
    sinceReconnection,
    is('ReconnectionLimitEnable', 1),
  ]),
  VoltageLowerThresholdForNoFault: windowVoltage('VoltageLowerThresholdForNoFault'),
  VoltageUpperThresholdForNoFault: windowVoltage('VoltageUpperThresholdForNoFault'),
  FrequencyLowerThresholdForNoFault: windowFrequency('FrequencyLowerThresholdForNoFault'),
  FrequencyUpperThresholdForNoFault: windowFrequency('FrequencyUpperThresholdForNoFault'),
  WaitingTimeForNoFault: windowWait('WaitingTimeForNoFault'),
  VoltageLowerThresholdForFault: windowVoltage('VoltageLowerThresholdForFault'),
  VoltageUpperThresholdForFault: windowVoltage('VoltageUpperThresholdForFault'),
  FrequencyLowerThresholdForFault: windowFrequency('FrequencyLowerThresholdForFault'),
  FrequencyUpperThresholdForFault: windowFrequency('FrequencyUpperThresholdForFault'),
  WaitingTimeForFault: windowWait('WaitingTimeForFault'),
} satisfies SettingTable;
