import type { TextKey } from '@/i18n/dictionary';

interface Category {
  typeName?: TextKey;
  settingCodeList: readonly string[];
}

/** The pages whose settings stand in groups. What is in none of them is not shown. */
export const needCategoryMap: Readonly<Record<string, readonly Category[] | undefined>> = {
  'GridParameters#Protection': [
    { settingCodeList: ['tenminovervoltageenable', 'tenminovervoltagethreshold'] },
    {
      typeName: 'ovuvsettingText',
      settingCodeList: [
        'firstundervoltagevalue',
        'firstundervoltagetime',
        'firstovervoltagevalue',
        'firstovervoltagetime',
      ],
    },
    {
      typeName: 'ofufsettingText',
      settingCodeList: [
        'firstunderfrequencyvalue',
        'firstunderfrequencytime',
        'firstoverfrequencyvalue',
        'firstoverfrequencytime',
      ],
    },
  ],
  'GridParameters#Connect': [
    { settingCodeList: ['reconnectionLimitEnable', 'slowLoadEnable', 'slowLoadRate'] },
    {
      typeName: 'normalGridConnection',
      settingCodeList: [
        'voltageLowerThresholdForNoFault',
        'voltageUpperThresholdForNoFault',
        'frequencyLowerThresholdForNoFault',
        'frequencyUpperThresholdForNoFault',
        'waitingTimeForNoFault',
      ],
    },
    {
      typeName: 'failover',
      settingCodeList: [
        'voltageLowerThresholdForFault',
        'voltageUpperThresholdForFault',
        'frequencyLowerThresholdForFault',
        'frequencyUpperThresholdForFault',
        'waitingTimeForFault',
      ],
    },
  ],
  'GridParameters#FreqCurve': [
    {
      typeName: 'overfrequency',
      settingCodeList: [
        'overFrequencyLoadReductionEnableForFP',
        'overFrequencyLoadReductionStartFrequencyForFP',
        'overFrequencyLoadReductionStartFrequencyPowerForFP',
        'overFrequencyLoadReductionEndFrequencyForFP',
        'overFrequencyLoadReductionEndFrequencyPowerForFP',
        'overFrequencySlope',
        'overFrequencyDroop',
        'recoveryPowerFrequencyThresholdForFPOverFrequencyLoadReduction',
        'powerRecoveryWaitingTimeForFPOverFrequencyLoadReduction',
        'powerRecoverySlowLoadEnableForFPOverFrequencyLoadReduction',
        'powerRecoverySlowLoadRateForFPOverFrequencyLoadReduction',
      ],
    },
  ],
};
