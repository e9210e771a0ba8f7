import { kindOf } from '../identity/familyOf';
import { hasBattery, storageInverter, versions } from '../settings/deviceConditions';
import { gen2GridPages, gridPages } from '../settings/gridPages';
import { is } from '../settings/settingConditions';
import type { CloudSettingCode } from '../settings/settingMap';
import type { SettingPage, SettingSection } from '../settings/settingTypes';
import { sharedSections } from '../settings/sharedSections';

type Section = SettingSection<CloudSettingCode>;
type Page = SettingPage<CloudSettingCode>;
/** A page as its sections or with conditions of its own, a menu of pages, or one section by itself. */
type Layout = Record<string, readonly Section[] | Page | Record<string, Page> | Section>;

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
  gridControll: gridPages,
  featureControll: sharedSections.featureControll,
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
  gridControll: gen2GridPages,
  featureControll: [
    { options: ['allowSwitch', 'OffGridParallelNumber', 'OffGridParallelAddress', 'connectionUnbalanceOut'] },
  ],
} satisfies Layout;
