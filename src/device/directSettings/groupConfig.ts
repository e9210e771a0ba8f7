import { storageInverter } from '../settings/deviceConditions';
import { is } from '../settings/settingConditions';
import type { SettingSection } from '../settings/settingTypes';
import { sharedSections } from '../settings/sharedSections';
import type { DirectSettingCode } from './settingMap';

type Sections = readonly SettingSection<DirectSettingCode>[];

const chargeLimits: Sections = [
  { options: ['jointProtect', 'joinStopSOC'] },
  { options: ['leaveSOCProtect', 'leaveStopSOC', 'chargedEndSoc'] },
];

/** Which settings the pages of the direct link show, and in which order. */
export const groupConfig = {
  communication: sharedSections.communication,
  basicControll: [
    { options: ['safetySetting', 'workMode'] },
    { options: ['chargeManager', 'batteryMode'] },
    ...chargeLimits,
    { options: ['joinNetType'] },
    { options: ['antiRefluxSelect'] },
  ],
  customSwitch: sharedSections.customSwitch,
  powerControll: sharedSections.powerControll,
  powerControllQ7ZDPlus: sharedSections.powerControllQ7ZDPlus,
  featureControll: sharedSections.featureControll.map(({ options }) => ({
    options: options.filter((code) => code !== 'OffGridVoltageSet'),
  })),
  featureControllQ7ZDPlus: sharedSections.featureControllQ7ZDPlus,
  featureControllGrid: sharedSections.featureControllGrid,
  gridControll: {
    protection: sharedSections.protection,
    controller: [
      {
        options: [
          'noPowerControlModel',
          'pfFactor',
          'qParam',
          'pfPwoerA',
          'pfPwoerB',
          'pfPwoerC',
          'powerAPf',
          'powerBPf',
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
        ],
      },
    ],
  },
  paramControll: [
    { options: ['antiRefluxState', 'upPowerPct', 'compensate', 'powerFromGrid'] },
    { prejudgement: [storageInverter, is('deviceRole', 0)], options: ['workMode', 'chargeManager'] },
    ...chargeLimits,
    { options: ['antiRefluxSelect'] },
  ],
  wifiControll: [{ options: ['wifiName', 'wifiPassword'] }, { options: ['wifiState'] }],
  dieselParams: sharedSections.dieselParams,
} satisfies Record<string, Sections | Record<string, Sections>>;
