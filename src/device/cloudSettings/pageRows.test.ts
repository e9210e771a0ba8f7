import { type Family, families } from '../identity/families';
import { familyOf } from '../identity/familyOf';
import { isGen2Device } from '../identity/isGen2Device';
import { settingMap } from '../settings/settingMap';
import { visibleSections } from '../settings/visibleSections';
import { cloudSettingContext } from './cloudSettingContext';
import { getRenderCategory } from './getRenderCategory';

interface Device {
  /** Brand characters, product type, variant, series and power code. */
  is: [brand: string, type: '0' | '1', variant: string, series: string, power: string];
  /** Main and sub versions of ARM and DSP. */
  firmware?: [arm: number, armSub: number, dsp: number, dspSub: number];
  values?: Record<string, unknown>;
}

const serialOf = ([brand, type, variant, series, power]: Device['is']) =>
  `${brand[0]}1${type}0240${variant}001${series}${brand[1]}${power}1`;

const usual = {
  safetySetting: 12,
  workMode: 258,
  batteryMode: 65537,
  jointProtect: 1,
  leaveSOCProtect: 0,
  antiRefluxState: 1,
  compensate: 1,
  DIPortSetting: 2,
  tenMinutesOvervoltageSwitch: 1,
  noPowerControlModel: 1,
};

/** The sections of a page: all of its layout, and what the device shows of them. */
function sectionsOf({ is, firmware = [6, 0, 5, 0], values }: Device, page: string) {
  const sn = serialOf(is);
  const [arm, armSub, dsp, dspSub] = firmware;
  const read = {
    ...usual,
    ...(is[1] === '1' && { deviceRole: 0 }),
    firmwareVersion: arm * 2 ** 24 + dsp * 2 ** 16,
    internalFirmwareVersion: armSub * 2 ** 24 + dspSub * 2 ** 16,
    ...values,
  };
  const sections = getRenderCategory(page.split('.'), isGen2Device(sn));
  const context = cloudSettingContext({ sn, values: read });
  return { sections, shown: visibleSections({ sections, settingMap, context }) };
}

/** The rows of a page, sections divided by a bar. */
const rows = (device: Device, page: string): string =>
  sectionsOf(device, page)
    .shown.map((section) => section.options.join(' '))
    .join(' | ');

function hiddenRows(device: Device, page: string): string {
  const { sections, shown } = sectionsOf(device, page);
  const codes = shown.flatMap(({ options }) => options);
  const all = sections.flatMap(({ options }) => options);
  return all.filter((code) => !codes.includes(code)).join(' ');
}

const exportLimit = 'antiRefluxState upPowerPct controlModel';
const onePhase = { basic: 'safetySetting', power: `${exportLimit} | ctRate MaxOutputPower DIPortSetting` };
const threePhase = { basic: 'safetySetting joinNetType', power: `${exportLimit} | MaxOutputPower DIPortSetting` };

test.each<[series: string, device: Device, pages: { basic: string; power: string; feature: string }]>([
  ['01', { is: ['A0', '0', '0', '01', '1'] }, { ...onePhase, feature: 'EmergencyStop' }],
  ['02', { is: ['A0', '0', '0', '02', '4'] }, { ...onePhase, feature: 'EmergencyStop' }],
  ['03', { is: ['A0', '0', '0', '03', '0'] }, { ...onePhase, feature: 'EmergencyStop' }],
  [
    '04 in Italy',
    { is: ['A0', '0', '0', '04', '1'], values: { safetySetting: 24 } },
    { ...onePhase, basic: 'safetySetting autoTest', feature: 'EmergencyStop' },
  ],
  ['12', { is: ['A0', '0', '0', '12', '0'] }, { ...threePhase, feature: 'EmergencyStop' }],
  ['16', { is: ['A0', '0', '0', '16', '0'] }, { ...threePhase, feature: '' }],
  ['21', { is: ['A0', '0', '0', '21', '0'] }, { ...threePhase, feature: '' }],
])('rows of a grid-tied device of series %s', (_series, device, { basic, power, feature }) => {
  expect(rows(device, 'basicControll')).toBe(basic);
  expect(rows(device, 'powerControll')).toBe(power);
  expect(rows(device, 'featureControllGrid')).toBe(feature);
});

const single = 'OffGridParallelNumber OffGridParallelAddress';

test.each<[series: string, device: Device, hidden: { basic: string; power: string; feature: string }]>([
  [
    '30',
    { is: ['A0', '1', '0', '30', '4'] },
    { basic: 'autoTest toUManager joinNetType leaveStopSOC antiRefluxSelect', power: 'ctRate', feature: single },
  ],
  [
    '30 with old firmware and without a battery',
    { is: ['A0', '1', '0', '30', '4'], firmware: [3, 14, 2, 36], values: { batteryMode: 196608 } },
    {
      basic:
        'autoTest toUManager joinNetType jointProtect joinStopSOC leaveSOCProtect leaveStopSOC chargedEndSoc antiRefluxSelect',
      power: 'compensate powerFromGrid ctRate RCRMode Switch_14a',
      feature: `${single} MPPTScanning GridPhaseSequence`,
    },
  ],
  [
    '31 with one PV input',
    { is: ['A0', '1', '0', '31', '8'], firmware: [6, 0, 2, 0] },
    {
      basic: 'autoTest toUManager joinNetType leaveStopSOC antiRefluxSelect',
      power: 'ctRate',
      feature: `${single} MPPTConnection MPPTScanning connectionUnbalanceOut GridPhaseSequence`,
    },
  ],
  [
    '32 as parallel master',
    { is: ['A0', '1', '0', '32', '0'], values: { deviceRole: 2 } },
    {
      basic: 'autoTest toUManager joinNetType leaveStopSOC antiRefluxSelect',
      power: 'ctRate',
      feature: 'OffGridParallelAddress MPPTScanning',
    },
  ],
  [
    '40 with a time-of-use plan and old firmware',
    { is: ['A0', '1', '0', '40', '1'], firmware: [3, 0, 0, 0], values: { workMode: 1024 } },
    {
      basic: 'autoTest chargeManager joinNetType leaveStopSOC',
      power: 'ctRate RCRMode Switch_14a',
      feature: `${single} MPPTScanning connectionUnbalanceOut GridPhaseSequence`,
    },
  ],
  [
    '41 as parallel slave',
    { is: ['A0', '1', '0', '41', '0'], values: { deviceRole: 1 } },
    {
      basic: 'autoTest chargeManager toUManager joinNetType leaveStopSOC antiRefluxSelect',
      power: 'antiRefluxState upPowerPct compensate powerFromGrid controlModel ctRate',
      feature: 'OffGridParallelNumber MPPTScanning',
    },
  ],
  [
    '30 of the second generation',
    { is: ['50', '1', '0', '30', '0'] },
    { basic: 'toUManager joinNetType leaveStopSOC antiRefluxSelect', power: 'ctRate', feature: single },
  ],
])('what a hybrid of series %s hides', (_series, device, { basic, power, feature }) => {
  expect(hiddenRows(device, 'basicControll')).toBe(basic);
  expect(hiddenRows(device, 'powerControll')).toBe(power);
  expect(hiddenRows(device, 'featureControll')).toBe(feature);
});

test('a family hides what it lacks and, if it asks for the firmware, what came later', () => {
  const master: Device = { is: ['A0', '1', '0', '41', '0'], firmware: [3, 1, 2, 0], values: { deviceRole: 2 } };
  expect(hiddenRows(master, 'featureControll')).toBe('OffGridParallelAddress MPPTScanning');
  expect(hiddenRows({ ...master, firmware: [4, 0, 2, 0] }, 'powerControll')).toBe('ctRate');

  const family = familyOf(serialOf(master.is)) as Extract<Family, { kind: 'secondHybrid' }>;
  const changes = [
    jest.replaceProperty(family, 'asksFirmware', true),
    jest.replaceProperty(family, 'since', { ...family.since, remoteInputs: false }),
  ];
  expect(hiddenRows(master, 'featureControll')).toBe('OffGridParallelAddress MPPTScanning GridPhaseSequence');
  expect(hiddenRows(master, 'basicControll')).toBe(
    'autoTest chargeManager toUManager joinNetType leaveStopSOC antiRefluxSelect',
  );
  expect(hiddenRows({ ...master, firmware: [4, 0, 2, 0] }, 'powerControll')).toBe('ctRate RCRMode Switch_14a');
  for (const change of changes) change.restore();
});

test('rows of a device of series 20', () => {
  const plus: Device = { is: ['A0', '0', '2', '20', '1'] };
  expect(rows(plus, 'communication')).toBe('modbusAddress baudRate');
  expect(rows(plus, 'basicControll')).toBe('safetySetting');
  expect(rows(plus, 'powerControllQ7ZDPlus')).toBe('antiRefluxState upPowerPct | ctRate');
  expect(rows(plus, 'featureControllQ7ZDPlus')).toBe('commsWatchDog EmergencyStop');
});

const firstLevel = [
  'undervoltageLimitValue undervoltageProtectionTime overvoltageLimitValue overvoltageProtectionTime',
  'underfrequencyLimitValue underfrequencyProtectionTime overfrequencyLimitValue overfrequencyProtectionTime',
];
const bothLevels = `tenMinutesOvervoltageSwitch tenMinThreshold | ${firstLevel[0]} secondundervoltagevalue secondundervoltagetime secondovervoltagevalue secondovervoltagetime | ${firstLevel[1]} secondunderfrequencyvalue secondunderfrequencytime secondoverfrequencyvalue secondoverfrequencytime`;

test.each(Object.entries(families))('grid pages of series %s', (series, { kind }) => {
  const device: Device = { is: ['A0', /hybrid$/i.test(kind) ? '1' : '0', '0', series, '1'] };
  expect(rows(device, 'gridControll.protectionParameter')).toBe(bothLevels);
  expect(rows(device, 'gridControll.reactivePowerControll')).toBe('noPowerControlModel | pfFactor');
});

test('grid pages follow firmware, generation and what is switched on', () => {
  const storage = (firmware: Device['firmware'], values = {}): Device => ({
    is: ['A0', '1', '0', '30', '4'],
    firmware,
    values,
  });
  const switchedOn = { ReconnectionLimitEnable: 1, OvervoltageLoadReductionEnable: 1, LowThroughEnable: 0 };

  expect(rows(storage([1, 17, 1, 0], switchedOn), 'gridControll.gridConnectParameter')).toBe('');
  expect(rows(storage([1, 18, 1, 0], switchedOn), 'gridControll.gridConnectParameter')).toBe(
    [
      'ReconnectionLimitEnable SlowLoadRate',
      'VoltageLowerThresholdForNoFault VoltageUpperThresholdForNoFault FrequencyLowerThresholdForNoFault FrequencyUpperThresholdForNoFault WaitingTimeForNoFault',
      'VoltageLowerThresholdForFault VoltageUpperThresholdForFault FrequencyLowerThresholdForFault FrequencyUpperThresholdForFault WaitingTimeForFault',
    ].join(' | '),
  );
  expect(rows(storage([1, 18, 1, 0], switchedOn), 'gridControll.voltagePU')).toBe(
    'OvervoltageLoadReductionEnable Voltage3ForPUCurve Power3ForPUCurve Voltage4ForPUCurve Power4ForPUCurve PUTimeConstant',
  );
  expect(rows(storage([1, 18, 1, 0], switchedOn), 'gridControll.LVRT')).toBe('LowThroughEnable');

  const second: Device = { is: ['50', '1', '0', '30', '0'] };
  expect(rows(second, 'gridControll.protectionParameter')).toBe(firstLevel.join(' | '));
  expect(rows(second, 'gridControll.gridConnectParameter')).toBe('reconnectTime');
  expect(rows(second, 'gridControll.LVRT')).toBe('');
  expect(rows(second, 'loadManagement')).toBe('');
});

test('load management follows its mode and trigger', () => {
  const device = (LoadControlMode: number, ControlTypeMode3 = 0): Device => ({
    is: ['A0', '1', '0', '31', '4'],
    values: { LoadControlMode, ControlTypeMode3 },
  });
  expect(rows(device(0), 'loadManagement')).toBe('LoadControlMode');
  expect(rows(device(1), 'loadManagement')).toBe('LoadControlMode | ManualModeRelayStatus');
  expect(rows(device(2, 2), 'loadManagement')).toBe(
    'LoadControlMode | ControlTypeMode3 StartSocMode3 OnceRunTimeMinMode3 OnedayRunTimeMaxMode3 ImportPowerThresholdMode3 RecoverySocMode3 | TimingControll',
  );
});
