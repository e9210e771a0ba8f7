import { versions } from './deviceConditions';
import { is } from './settingConditions';
import type { CloudSettingCode } from './settingMap';
import type { SettingPage } from './settingTypes';
import { sharedSections } from './sharedSections';

type Page = SettingPage<CloudSettingCode>;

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

const [, overVoltage, overFrequency] = sharedSections.protection;

/** The pages of grid parameters, in the order of their menu. */
export const gridPages = {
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
} satisfies Record<string, Page>;

/** The fewer ones of second-generation devices. */
export const gen2GridPages = {
  protectionParameter: {
    options: [
      { ...overVoltage, options: overVoltage.options.slice(0, 4) },
      { ...overFrequency, options: overFrequency.options.slice(0, 4) },
    ],
  },
  gridConnectParameter: { options: [{ options: ['reconnectTime'] }] },
  reactivePowerControll: reactivePower,
} satisfies Record<string, Page>;
