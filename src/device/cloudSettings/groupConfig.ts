import { kindOf } from '../identity/familyOf';
import { hasBattery, storageInverter, versions } from '../settings/deviceConditions';
import { is } from '../settings/settingConditions';
import type { SettingPage, SettingSection } from '../settings/settingTypes';
import { sharedSections } from '../settings/sharedSections';
import type { CloudSettingCode } from '../settings/settingMap';

type Section = SettingSection<CloudSettingCode>;
type Page = SettingPage<CloudSettingCode>;
/** A page as its sections or with conditions of its own, a menu of pages, or one section by itself. */
type Layout = Record<string, readonly Section[] | Page | Record<string, Page> | Section>;

const reactivePower: Page = {
  prejudgement: versions('arm >= 0.1'),
  options: [
    { options: ['noPowerControlModel'] },
    {
      prejudgement: [is('noPowerControlModel', [1, 2, 3, 4])],
      options: [
        'pfFactor',
        'qParam',
        'pfPwoerA',
        'powerAPf',
        'pfPwoerB',
        'powerBPf',
        'pfPwoerC',
        'powerCPf',
        'quPoint1voltage',
        'quPoint1NoPowerPercent',
        'quPoint2voltage',
        'quPoint2NoPowerPercent',
        'quPoint3voltage',
        'quPoint3NoPowerPercent',
        'quPoint4voltage',
        'quPoint4NoPowerPercent',
        'quMinPfLimit',
        'quTimeConstant',
        'InQUPowerThreshold',
        'OutQUPowerThreshold',
      ],
    },
  ],
};

const reconnecting = [...versions('arm >= 1.18'), is('ReconnectionLimitEnable', 1)];

const chargeLimits: readonly CloudSettingCode[] = [
  'jointProtect',
  'joinStopSOC',
  'leaveSOCProtect',
  'leaveStopSOC',
  'chargedEndSoc',
];

const ownerPages = {
  basicControllOwnner: [
    { options: ['workMode', 'chargeManager', 'toUManager'] },
    { prejudgement: [hasBattery, storageInverter], title: 'socProtectSetting', options: chargeLimits },
    { options: ['antiRefluxSelect'] },
  ],
  powerControllOwnner: [{ options: ['antiRefluxState', 'upPowerPct', 'compensate', 'powerFromGrid'] }],
} satisfies Layout;

/** Which settings the remote pages show, and in which order. */
export const groupConfig = {
  ...ownerPages,
  toUWorkModeControll: [{ options: ['workMode', 'chargeManager', 'toUManager'] }],
  communication: sharedSections.communication,
  basicControll: [
    { options: ['safetySetting', 'autoTest', 'workMode', 'chargeManager', 'toUManager', 'joinNetType'] },
    { prejudgement: [storageInverter], options: ['batteryMode'] },
    { prejudgement: [hasBattery], title: 'socProtectSetting', options: chargeLimits },
    { options: ['antiRefluxSelect'] },
  ],
  customSwitch: sharedSections.customSwitch,
  powerControll: sharedSections.powerControll,
  powerControllQ7ZDPlus: sharedSections.powerControllQ7ZDPlus,
  gridControll: {
    protectionParameter: { options: sharedSections.protection },
    gridConnectParameter: {
      options: [
        { options: ['ReconnectionLimitEnable', 'SlowLoadRate'] },
        {
          prejudgement: reconnecting,
          title: 'normallyOnGridTitle',
          options: [
            'VoltageLowerThresholdForNoFault',
            'VoltageUpperThresholdForNoFault',
            'FrequencyLowerThresholdForNoFault',
            'FrequencyUpperThresholdForNoFault',
            'WaitingTimeForNoFault',
          ],
        },
        {
          prejudgement: reconnecting,
          title: 'faultReconnectTitle',
          options: [
            'VoltageLowerThresholdForFault',
            'VoltageUpperThresholdForFault',
            'FrequencyLowerThresholdForFault',
            'FrequencyUpperThresholdForFault',
            'WaitingTimeForFault',
          ],
        },
      ],
    },
    reactivePowerControll: reactivePower,
    voltagePU: {
      options: [
        {
          options: [
            'OvervoltageLoadReductionEnable',
            'Voltage3ForPUCurve',
            'Power3ForPUCurve',
            'Voltage4ForPUCurve',
            'Power4ForPUCurve',
            'PUTimeConstant',
          ],
        },
      ],
    },
    frequencyFP: {
      options: [
        {
          title: 'frequencyFPTitle',
          options: [
            'OverFrequencyLoadReductionEnableForFP',
            'OverFrequencyLoadReductionStartFrequencyForFP',
            'OverFrequencyLoadReductionStartFrequencyPowerForFP',
            'OverFrequencyLoadReductionEndFrequencyForFP',
            'OverFrequencyLoadReductionEndFrequencyPowerForFP',
            'OvershootSlope',
            'OverfrequencySagging',
            'RecoveryPowerFrequencyThresholdForFPOverFrequencyLoadReduction',
            'PowerRecoveryWaitingTimeForFPOverFrequencyLoadReduction',
            'PowerRecoverySlowLoadRateForFPOverFrequencyLoadReduction',
          ],
        },
      ],
    },
    LVRT: {
      options: [
        {
          options: [
            'LowThroughEnable',
            'LowThroughEntryVoltage',
            'LowThroughVoltage1',
            'ProtectionTimeForLowThroughVoltage1',
            'LowThroughVoltage2',
            'ProtectionTimeForLowThroughVoltage2',
            'LowThroughVoltage3',
            'ProtectionTimeForLowThroughVoltage3',
            'LowThroughVoltage4',
            'ProtectionTimeForLowThroughVoltage4',
            'LowThroughVoltage5',
            'ProtectionTimeForLowThroughVoltage5',
          ],
        },
      ],
    },
  },
  featureControll: [
    {
      options: [
        'deviceRole',
        'OffGridParallelNumber',
        'OffGridParallelAddress',
        'commsWatchDog',
        'allowSwitch',
        'MPPTConnection',
        'MPPTScanning',
        'connectionUnbalanceOut',
        'delay',
        'OffGridVoltageSet',
        'quickSwitch',
        'EmergencyStop',
        'GridPhaseSequence',
      ],
    },
  ],
  featureControllQ7ZDPlus: sharedSections.featureControllQ7ZDPlus,
  featureControllGrid: sharedSections.featureControllGrid,
  loadManagement: {
    options: [
      { options: ['LoadControlMode'] },
      { prejudgement: [is('LoadControlMode', 1)], options: ['ManualModeRelayStatus'] },
      {
        prejudgement: [is('LoadControlMode', 2)],
        options: [
          'ControlTypeMode3',
          'ExportPowerThresholdMode3',
          'StartSocMode3',
          'OnceRunTimeMinMode3',
          'OnedayRunTimeMaxMode3',
          'ImportPowerThresholdMode3',
          'RecoverySocMode3',
        ],
      },
      { prejudgement: [is('LoadControlMode', 2)], options: ['TimingControll'] },
    ],
  },
  smartDeviceParams: [
    {
      options: [
        'c_antiRefluxState',
        'c_upPowerPct',
        'inverterCount',
        'c_ctRate',
        'PowerGridType',
        'PowerGridFrequency',
      ],
    },
  ],
  maintenance: [{ options: ['powerOn', 'powerOff', 'restart'] }],
  chargingParams: [
    { options: ['cpmainbreakercurrentlimit'] },
    {
      prejudgement: [is('cprunmodecontrol', 3)],
      title: 'charging.fastEcoMode',
      options: ['cpmaxchargepowerlimit'],
    },
  ],
  IntelligentMode: [{ options: ['antiRefluxState', 'upPowerPct'] }, { options: ['compensate', 'powerFromGrid'] }],
  toUGroup: {
    options: [
      'timeRange',
      'toUWorkMode',
      'toUUpPower',
      'toUPowerChargeLimit',
      'toUOutputTargetPower',
      'toUChargingEndSoc',
      'toUDischargeEndSoc',
      'toUPVForbidden',
    ],
  },
  dieselParams: sharedSections.dieselParams,
} satisfies Layout;

const [, overVoltage, overFrequency] = sharedSections.protection;

/** The fewer pages of second-generation devices. */
export const gen2GroupConfig = {
  ...ownerPages,
  basicControll: [
    { options: ['safetySetting', 'workMode', 'chargeManager', 'toUManager', 'joinNetType'] },
    { prejudgement: [storageInverter], options: ['batteryMode'] },
    { prejudgement: [hasBattery, storageInverter], options: ['jointProtect'] },
    { prejudgement: [hasBattery, is('jointProtect', 1), storageInverter], options: ['joinStopSOC'] },
    { prejudgement: [hasBattery, storageInverter], options: ['leaveSOCProtect'] },
    { prejudgement: [hasBattery, is('leaveSOCProtect', 1), storageInverter], options: ['leaveStopSOC'] },
    {
      prejudgement: ({ sn }) => (kindOf(sn) === 'hybrid' ? [hasBattery, ...versions('arm >= 3.15')] : 'hidden'),
      options: ['chargedEndSoc'],
    },
    { options: ['antiRefluxSelect'] },
  ],
  powerControll: [{ options: ['antiRefluxState', 'upPowerPct', 'compensate', 'powerFromGrid', 'ctRate'] }],
  gridControll: {
    protectionParameter: {
      options: [
        { ...overVoltage, options: overVoltage.options.slice(0, 4) },
        { ...overFrequency, options: overFrequency.options.slice(0, 4) },
      ],
    },
    gridConnectParameter: { options: [{ options: ['reconnectTime'] }] },
    reactivePowerControll: reactivePower,
  },
  featureControll: [
    { options: ['allowSwitch', 'OffGridParallelNumber', 'OffGridParallelAddress', 'connectionUnbalanceOut'] },
  ],
} satisfies Layout;
