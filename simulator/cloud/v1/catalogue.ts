import { cloudSettingContext } from '@/device/cloudSettings/cloudSettingContext';
import { shownValues } from '@/device/cloudSettings/shownValues';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import { decodeRelayBody } from '@/device/settings/relayBody';
import { options } from '@/device/settings/settingBuilders';
import { type CloudSettingCode, settingMap } from '@/device/settings/settingMap';
import { settingTexts } from '@/device/settings/settingTexts';
import type { SettingContext, SettingDefinition, SettingOption, SettingText } from '@/device/settings/settingTypes';
import { toRegister } from '@/device/settings/toRegister';
import { toShown } from '@/device/settings/toShown';
import type { TextKey } from '@/i18n/dictionary';
import type { ParameterSettingMap, SettingConfigItem } from '@/v1/controller/types';
import type { RegisterBank } from '../../inverter/registerBank';
import type { DeviceFacts } from '../../plant/facts';
import { allRegisters } from '../device';
import { orderAt } from './orderAt';
import { chargeCodes, slotSettings } from './slots';

/** A legacy setting: the current one that it is, and what only the legacy catalogue tells of it. */
interface Row {
  is: CloudSettingCode;
  /** The pages that show it. */
  on: readonly string[];
  /** The register, where it is not that of the current setting. */
  field?: RegisterField;
  /** The codes of its options by what the register holds, where they differ. */
  codes?: Readonly<Record<number, string>>;
  /** A switch that is on while the register holds this, and leaves it alone while it holds that of another one. */
  onAt?: number;
  options?: readonly SettingOption[];
  preJudgment?: string;
  /** The page that sets it. */
  forwardUrl?: string;
  title?: SettingText;
  type?: SettingConfigItem['settingValueType'];
}

const grid = 'GridParameters';
const load = 'LoadManagement';
const rows = (on: readonly string[], codes: Record<string, CloudSettingCode>, more: Partial<Row> = {}) =>
  Object.fromEntries(Object.entries(codes).map(([code, is]): [string, Row] => [code, { is, on, ...more }]));

/** The settings of an inverter by their legacy codes. */
const table: Readonly<Record<string, Row>> = {
  safetycountry: { is: 'safetySetting', on: [grid, 'FirstNav'], type: 'select' },
  ...rows([`${grid}#Protection`], {
    tenminovervoltageenable: 'tenMinutesOvervoltageSwitch',
    firstundervoltagevalue: 'undervoltageLimitValue',
    firstundervoltagetime: 'undervoltageProtectionTime',
    firstovervoltagevalue: 'overvoltageLimitValue',
    firstovervoltagetime: 'overvoltageProtectionTime',
    firstunderfrequencyvalue: 'underfrequencyLimitValue',
    firstunderfrequencytime: 'underfrequencyProtectionTime',
    firstoverfrequencyvalue: 'overfrequencyLimitValue',
    firstoverfrequencytime: 'overfrequencyProtectionTime',
  }),
  ...rows(
    [`${grid}#Protection`],
    { tenminovervoltagethreshold: 'tenMinThreshold' },
    { preJudgment: 'tenminovervoltageenable' },
  ),
  ...rows([`${grid}#Connect`], {
    reconnectionLimitEnable: 'ReconnectionLimitEnable',
    voltageLowerThresholdForNoFault: 'VoltageLowerThresholdForNoFault',
    voltageUpperThresholdForNoFault: 'VoltageUpperThresholdForNoFault',
    frequencyLowerThresholdForNoFault: 'FrequencyLowerThresholdForNoFault',
    frequencyUpperThresholdForNoFault: 'FrequencyUpperThresholdForNoFault',
    waitingTimeForNoFault: 'WaitingTimeForNoFault',
    voltageLowerThresholdForFault: 'VoltageLowerThresholdForFault',
    voltageUpperThresholdForFault: 'VoltageUpperThresholdForFault',
    frequencyLowerThresholdForFault: 'FrequencyLowerThresholdForFault',
    frequencyUpperThresholdForFault: 'FrequencyUpperThresholdForFault',
    waitingTimeForFault: 'WaitingTimeForFault',
  }),
  ...rows([`${grid}#Connect`], { slowLoadRate: 'SlowLoadRate' }, { preJudgment: 'reconnectionLimitEnable' }),
  reactivePowerMode: { is: 'noPowerControlModel', on: [`${grid}#ReactivePowerControl`] },
  ...rows(
    [`${grid}#ReactivePowerControl`],
    {
      rsved28108: 'pfFactor',
      rsved28109: 'qParam',
      pfcurvepowera: 'pfPwoerA',
      pfpowera: 'powerAPf',
      pfcurvepowerb: 'pfPwoerB',
      pfpowerb: 'powerBPf',
      pfcurvepowerc: 'pfPwoerC',
      pfpowerc: 'powerCPf',
      quvoltage1: 'quPoint1voltage',
      qureactive1: 'quPoint1NoPowerPercent',
      quvoltage2: 'quPoint2voltage',
      qureactive2: 'quPoint2NoPowerPercent',
      quvoltage3: 'quPoint3voltage',
      qureactive3: 'quPoint3NoPowerPercent',
      quvoltage4: 'quPoint4voltage',
      qureactive4: 'quPoint4NoPowerPercent',
      rsved28110: 'quMinPfLimit',
      rsved28111: 'quTimeConstant',
      inQUPowerThreshold: 'InQUPowerThreshold',
      outQUPowerThreshold: 'OutQUPowerThreshold',
    },
    { preJudgment: 'reactivePowerMode' },
  ),
  overvoltageLoadReductionEnable: { is: 'OvervoltageLoadReductionEnable', on: [`${grid}#VoltageCurve`] },
  ...rows(
    [`${grid}#VoltageCurve`],
    {
      voltage3ForPUCurve: 'Voltage3ForPUCurve',
      power3ForPUCurve: 'Power3ForPUCurve',
      voltage4ForPUCurve: 'Voltage4ForPUCurve',
      power4ForPUCurve: 'Power4ForPUCurve',
    },
    { preJudgment: 'overvoltageLoadReductionEnable' },
  ),
  overFrequencyLoadReductionEnableForFP: { is: 'OverFrequencyLoadReductionEnableForFP', on: [`${grid}#FreqCurve`] },
  ...rows(
    [`${grid}#FreqCurve`],
    {
      overFrequencyLoadReductionStartFrequencyForFP: 'OverFrequencyLoadReductionStartFrequencyForFP',
      overFrequencyLoadReductionStartFrequencyPowerForFP: 'OverFrequencyLoadReductionStartFrequencyPowerForFP',
      overFrequencyLoadReductionEndFrequencyForFP: 'OverFrequencyLoadReductionEndFrequencyForFP',
      overFrequencyLoadReductionEndFrequencyPowerForFP: 'OverFrequencyLoadReductionEndFrequencyPowerForFP',
    },
    { preJudgment: 'overFrequencyLoadReductionEnableForFP' },
  ),
  lowThroughEnable: { is: 'LowThroughEnable', on: [`${grid}#LowThrough`] },
  gridConnectionDelay: { is: 'reconnectTime', on: [grid] },
  ...rows(['PowerControl'], { maxOutputPower: 'MaxOutputPower', antiRefluxState: 'antiRefluxState' }),
  controlModel: { is: 'controlModel', on: ['PowerControl'], preJudgment: 'antiRefluxState' },
  ...rows(['SpecificationsParameters'], {
    commsWatchDog: 'commsWatchDog',
    allowSwitch: 'allowSwitch',
    backupDelay: 'delay',
    offGridVoltage: 'OffGridVoltageSet',
  }),
  do1Value: {
    is: 'quickSwitch',
    on: ['SpecificationsParameters'],
    field: 'Do1Value',
    title: 'd01Setting',
    options: options(
      [0, 'directConnection.powerControl.off'],
      [1, 'directConnection.inverterRoleSetting.quickSwitch'],
      [2, 'loadManagement'],
    ),
    forwardUrl: '/pages/controller/d01Setting',
  },
  onoffsetting: {
    is: 'powerOn',
    on: ['Maintenance'],
    field: 'power',
    title: 'deviceTending',
    options: options([257, 'powerOn'], [256, 'powerOff'], [1, 'restart']),
    forwardUrl: '/pages/configuration/switchSetting',
  },
  batteryModel: { is: 'batteryMode', on: ['SecondNav', 'BatteryParameters'], type: 'select' },
  hybirdworkmode: {
    is: 'workMode',
    on: ['ThirdNav', 'BatteryParameters'],
    codes: { 257: '1#1', 258: '1#2', 259: '1#3', 512: '2' },
    forwardUrl: '/pages/configuration/workModeSetting',
  },
  chargedischarge: {
    is: 'chargeManager',
    on: ['ThirdNav', 'BatteryParameters'],
    preJudgment: 'hybirdworkmode',
    forwardUrl: '/pages/configuration/timeGroup',
  },
  peakloadshiftswitch: { is: 'compensate', on: ['ThirdNav', 'BatteryParameters'] },
  gridmaximumcapacityset: {
    is: 'powerFromGrid',
    on: ['ThirdNav', 'BatteryParameters'],
    preJudgment: 'peakloadshiftswitch',
  },
  gridconnectedsocprotection: { is: 'jointProtect', on: ['FourthNav', 'BatteryParameters'] },
  gridconnecteddischargedepth: {
    is: 'joinStopSOC',
    on: ['FourthNav', 'BatteryParameters'],
    preJudgment: 'gridconnectedsocprotection',
  },
  offgridsocprotection: { is: 'leaveSOCProtect', on: ['FourthNav', 'BatteryParameters'] },
  offgriddischargedepth: {
    is: 'leaveStopSOC',
    on: ['FourthNav', 'BatteryParameters'],
    preJudgment: 'offgridsocprotection',
  },
  loadControlMode: { is: 'LoadControlMode', on: [load] },
  manualModeRelayStatus: { is: 'ManualModeRelayStatus', on: [load], onAt: 1 },
  controlTypeMode3: { is: 'ControlTypeMode3', on: [load], onAt: 1, title: 'ControlTypeMode3.feedPowerControl' },
  controlTypeMode3SOC: { is: 'ControlTypeMode3', on: [load], onAt: 2, title: 'ControlTypeMode3.socControl' },
  ...rows([load], {
    exportPowerThresholdMode3: 'ExportPowerThresholdMode3',
    startSocMode3: 'StartSocMode3',
    onceRunTimeMinMode3: 'OnceRunTimeMinMode3',
    onedayRunTimeMaxMode3: 'OnedayRunTimeMaxMode3',
    importPowerThresholdMode3: 'ImportPowerThresholdMode3',
    recoverySocMode3: 'RecoverySocMode3',
  }),
};

/** Inverters without a battery have none of these settings. */
const batteryPages = ['SpecificationsParameters', 'BatteryParameters', load];

export interface Held {
  device: DeviceFacts;
  bank: RegisterBank;
}

export function contextOf({ device: { serial: sn, ratedPower }, bank }: Held): SettingContext {
  const kilowatts = ratedPower / 1000;
  const values = shownValues(sn, decodeRelayBody(allRegisters(bank)), kilowatts);
  return cloudSettingContext({ sn, values, ratedPower: kilowatts, device: { capacity: ratedPower } });
}

function addressOf({ is, field }: Row): number | undefined {
  const address = registerAddressMap[field ?? (is as RegisterField)];
  return address === undefined ? undefined : Number(address);
}

const isConverted = (setting: SettingDefinition) => 'conversion' in setting;

const range = /^([[(])(-?[\d.]+), ?(-?[\d.]+)/;

/** What a number may be, and how it is shown. */
function numberFacts(setting: SettingDefinition, desc: string): Partial<SettingConfigItem> {
  if (!('settingValueCoeff' in setting)) return {};
  const settingShowCoeff = isConverted(setting) ? '1' : String(setting.settingValueCoeff);
  const [, bound, low, high] = range.exec(desc) ?? [];
  if (!bound) return { settingShowCoeff };
  const bounds = { min: Number(low), max: Number(high) };
  const presion = low.split('.')[1]?.length ?? 0;
  const rule = bound === '[' ? { ...bounds, presion, desc } : { multiRule: [bounds], presion, desc };
  return {
    settingShowCoeff,
    settingValueDesc: desc,
    settingValueRule: JSON.stringify(rule),
    settingValueType: presion ? 'float' : 'int',
  };
}

const types: Partial<Record<string, SettingConfigItem['settingValueType']>> = {
  float: 'float',
  switch: 'boolean',
  datePicker: 'hhmm',
};

interface Source {
  context: SettingContext;
  words: (text: TextKey) => string;
}

/** An entry of the catalogue, and the options that it offers. */
function entryOf(settingCode: string, setting: SettingDefinition, row: Omit<Row, 'is' | 'on'>, source: Source) {
  const said = (text: SettingText) => source.words(text as TextKey);
  const texts = settingTexts(setting, source.context);
  const isSwitch = setting.type === 'switch' || row.onAt !== undefined;
  const choices = row.options ?? (isSwitch ? [] : texts.options);
  const options = choices
    .filter(({ value }) => !row.codes || row.codes[value])
    .map(({ value, text, desc }) => ({
      code: row.codes?.[value] ?? value,
      name: said(text),
      desc: desc ? said(desc) : '',
    }));
  const item: SettingConfigItem = {
    settingCode,
    settingName: said(row.title ?? texts.title),
    settingValueType: isSwitch ? 'boolean' : (types[setting.type] ?? 'select'),
    settingValueUnit: texts.unit,
    settingShowCoeff: '1',
    settingValueRule: null,
    settingValueDesc: choices.length ? `${settingCode}List` : '',
    settable: true,
    preJudgment: row.preJudgment ?? '',
    extraDesc: typeof setting.extraDesc === 'string' ? said(setting.extraDesc) : '',
    forwardUrl: row.forwardUrl ?? '',
    ...numberFacts(setting, texts.placeholder),
    ...(row.forwardUrl && { settingValueType: 'custom' }),
  };
  return { item, options };
}

/** The settings of a device in the words of a language. */
export function catalogueOf(held: Held, words: Source['words']): ParameterSettingMap {
  const source = { context: contextOf(held), words };
  const hasBattery = held.device.kind !== 'GRID_INVERTER';
  const offered = Object.entries(table).filter(
    ([, { on }]) => hasBattery || !on.some((page) => batteryPages.includes(page)),
  );
  const navMap: Record<string, string[]> = {};
  for (const [code, { on }] of offered) for (const page of on) navMap[page] = [...(navMap[page] ?? []), code];
  const entries = [
    ...offered.map(([code, row]) => entryOf(code, settingMap[row.is], row, source)),
    ...slotSettings.map(([code, setting]) => entryOf(code, setting, {}, source)),
  ];
  const lists = Object.fromEntries(
    entries.flatMap(({ item, options }) => (options.length ? [[item.settingValueDesc, options]] : [])),
  );
  return {
    settingMap: Object.fromEntries(entries.map(({ item }) => [item.settingCode, item])),
    navMap: { ...navMap, ChargeDischarge: chargeCodes },
    deviceCommonProps: { phaseNum: source.context.phase },
    ...lists,
    chargeDischargeList: lists.chargedischargeselectionList,
  };
}

/** What the device holds, by legacy code; null for what it does not have. */
export function legacyValues(held: Held): Record<string, unknown> {
  const context = contextOf(held);
  const values = Object.entries(table).flatMap(([code, row]): [string, unknown][] => {
    const address = addressOf(row);
    if (address === undefined) return [];
    if (held.bank.refuses(address, 1)) return [[code, null]];
    const raw = held.bank.value(address);
    if (row.codes) return [[code, row.codes[raw] ?? '']];
    if (row.onAt !== undefined) return [[code, raw === row.onAt ? 1 : 0]];
    return [[code, isConverted(settingMap[row.is]) ? Number(toShown(settingMap[row.is], raw, context)) : raw]];
  });
  return Object.fromEntries(values);
}

/** What goes into the registers for a setting as it was sent; undefined for what cannot be written. */
export function orderFor(held: Held, { settingCode, value }: { settingCode: string; value: string | number }) {
  const row = table[settingCode];
  if (!row) return undefined;
  const isRestart = settingCode === 'onoffsetting' && Number(value) === 1;
  const address = addressOf(isRestart ? { ...row, field: 'restart' } : row);
  const coded = Object.entries(row.codes ?? {}).find(([, code]) => code === value)?.[0];
  if (row.onAt !== undefined && address !== undefined) {
    const present = held.bank.value(address);
    const offNow = present === row.onAt ? 0 : present;
    return orderAt(address, Number(value) === 1 ? row.onAt : offNow);
  }
  const setting = settingMap[row.is];
  const raw = Number(row.options || row.codes ? (coded ?? value) : toRegister(setting, value, contextOf(held)));
  return orderAt(address, raw);
}
