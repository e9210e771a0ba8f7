import { hasBreakpoint } from '../capabilities/deviceFeatures';
import { gridInverter, threePhase } from '../settings/deviceConditions';
import { choice, explained, keysAfter, label, options, toggle } from '../settings/settingBuilders';
import { is, serial } from '../settings/settingConditions';
import type {
  NumberSetting,
  SettingCode,
  SettingDefinition,
  SettingTable,
  SwitchSetting,
} from '../settings/settingTypes';
import { batterySettings } from '../settings/table/batterySettings';
import { dieselSettings } from '../settings/table/dieselSettings';
import { featureSettings } from '../settings/table/featureSettings';
import { operationSettings } from '../settings/table/operationSettings';
import { powerSettings } from '../settings/table/powerSettings';
import { protectionSettings } from '../settings/table/protectionSettings';
import { reactivePowerSettings } from '../settings/table/reactivePowerSettings';
import { switchSettings } from '../settings/table/switchSettings';
import { networkSettings } from './networkSettings';

// The settings of the cloud, except for what the direct link does not have or does otherwise.

const { AFCIClear: _clear, autoTest: _test, toUManager: _plans, ...operation } = operationSettings;
const { InQUPowerThreshold: _in, OutQUPowerThreshold: _out, ...reactivePower } = reactivePowerSettings;
const { OffGridVoltageSet: _voltage, ...feature } = featureSettings;

const withoutHelp = ({ extraDesc: _, ...setting }: SwitchSetting): SwitchSetting => setting;

/** Writes the range in the message as "0.0-300.0". */
const hyphened = (setting: NumberSetting): NumberSetting => ({ ...setting, rangeStyle: 'hyphen' });

/** The second level of protection, which second-generation devices do not have. */
const secondLevel = (setting: NumberSetting): NumberSetting => ({
  ...setting,
  prejudgement: [serial("[1, 14] ∉ ['50', 'Z1', '70', '84']")],
});

const curveTitle = keysAfter('directConnection.reactivePowerControl.PFcurveAtPowerPoint');

const table = {
  ...switchSettings,
  GFCI: withoutHelp(switchSettings.GFCI),
  activeIsland: withoutHelp(switchSettings.activeIsland),
  backUpDelay: withoutHelp(switchSettings.backUpDelay),
  backupBox: withoutHelp(switchSettings.backupBox),
  balancing: withoutHelp(switchSettings.balancing),
  outputDelay: withoutHelp(switchSettings.outputDelay),
  parallel: withoutHelp(switchSettings.parallel),
  selfCheck: withoutHelp(switchSettings.selfCheck),

  ...operation,
  breakPoint: toggle('device.breakpoint', ({ sn }) => (hasBreakpoint(sn) ? [] : 'hidden')),
  safetySetting: { ...operation.safetySetting, route: 'directConnection/paramSetting/pageList' },
  workMode: { ...operation.workMode, route: 'directConnection/paramSetting/workModel' },
  chargeManager: { ...operation.chargeManager, route: 'directConnection/chargeManager' },

  ...batterySettings,
  batteryMode: {
    ...batterySettings.batteryMode,
    title: 'directConnection.index.batteryModel',
    route: 'directConnection/paramSetting/pageList',
  },
  joinStopSOC: hyphened(batterySettings.joinStopSOC),
  leaveStopSOC: hyphened(batterySettings.leaveStopSOC),

  ...powerSettings,
  antiRefluxStateModel: choice(
    'directConnection.powerControl.exportLimitMode',
    options(explained(1, 'directConnection.powerControl.single'), explained(2, 'directConnection.powerControl.total')),
    [is('antiRefluxState', 1), gridInverter, threePhase],
  ),
  ctRate: { ...hyphened(powerSettings.ctRate), prejudgement: [gridInverter] },

  tenMinutesOvervoltageSwitch: { ...protectionSettings.tenMinutesOvervoltageSwitch, prejudgement: undefined },
  tenMinThreshold: { ...protectionSettings.tenMinThreshold, prejudgement: [is('tenMinutesOvervoltageSwitch', 1)] },
  undervoltageLimitValue: hyphened(protectionSettings.undervoltageLimitValue),
  undervoltageProtectionTime: protectionSettings.undervoltageProtectionTime,
  overvoltageLimitValue: hyphened(protectionSettings.overvoltageLimitValue),
  overvoltageProtectionTime: protectionSettings.overvoltageProtectionTime,
  secondundervoltagevalue: secondLevel(protectionSettings.secondundervoltagevalue),
  secondundervoltagetime: secondLevel(protectionSettings.secondundervoltagetime),
  secondovervoltagevalue: secondLevel(protectionSettings.secondovervoltagevalue),
  secondovervoltagetime: secondLevel(protectionSettings.secondovervoltagetime),
  underfrequencyLimitValue: hyphened(protectionSettings.underfrequencyLimitValue),
  underfrequencyProtectionTime: protectionSettings.underfrequencyProtectionTime,
  overfrequencyLimitValue: hyphened(protectionSettings.overfrequencyLimitValue),
  overfrequencyProtectionTime: protectionSettings.overfrequencyProtectionTime,
  secondunderfrequencyvalue: secondLevel(protectionSettings.secondunderfrequencyvalue),
  secondunderfrequencytime: secondLevel(protectionSettings.secondunderfrequencytime),
  secondoverfrequencyvalue: secondLevel(protectionSettings.secondoverfrequencyvalue),
  secondoverfrequencytime: secondLevel(protectionSettings.secondoverfrequencytime),

  ...reactivePower,
  noPowerControlModel: {
    ...reactivePower.noPowerControlModel,
    options: reactivePower.noPowerControlModel.options.map((mode) =>
      mode.value === 3 ? { ...mode, text: label('Q(P)') } : mode,
    ),
    prejudgement: undefined,
  },
  qParam: hyphened(reactivePower.qParam),
  pfPwoerA: { ...hyphened(reactivePower.pfPwoerA), title: curveTitle('ADirect'), settingValueDesc: '[10.0, 100.0]' },
  pfPwoerB: { ...hyphened(reactivePower.pfPwoerB), title: curveTitle('B') },
  pfPwoerC: { ...hyphened(reactivePower.pfPwoerC), title: curveTitle('C') },
  powerAPf: hyphened(reactivePower.powerAPf),
  powerBPf: hyphened(reactivePower.powerBPf),
  powerCPf: hyphened(reactivePower.powerCPf),
  quPoint1voltage: hyphened(reactivePower.quPoint1voltage),
  quPoint1NoPowerPercent: hyphened(reactivePower.quPoint1NoPowerPercent),
  quPoint2voltage: hyphened(reactivePower.quPoint2voltage),
  quPoint2NoPowerPercent: { ...hyphened(reactivePower.quPoint2NoPowerPercent), settingValueDesc: '[0.0, 60.0]' },
  quPoint3voltage: hyphened(reactivePower.quPoint3voltage),
  quPoint3NoPowerPercent: { ...hyphened(reactivePower.quPoint3NoPowerPercent), settingValueDesc: '[-60.0, 0.0]' },
  quPoint4voltage: hyphened(reactivePower.quPoint4voltage),
  quPoint4NoPowerPercent: hyphened(reactivePower.quPoint4NoPowerPercent),
  quTimeConstant: {
    ...hyphened(reactivePower.quTimeConstant),
    settingValueDesc: '[3.0, 60.0]',
    settingValueUnit: 's',
  },

  ...feature,
  delay: hyphened(feature.delay),
  quickSwitch: withoutHelp(feature.quickSwitch),

  ...networkSettings,
  ...dieselSettings,
} satisfies SettingTable;

export type DirectSettingCode = keyof typeof table & SettingCode;

/** Every setting that can be read and changed over the direct link. */
export const settingMap: Readonly<Record<DirectSettingCode, SettingDefinition>> = table;
