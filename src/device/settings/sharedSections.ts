import { usedSwitchBits } from './customSwitchWord';
import { isNot } from './settingConditions';
import type { SettingSection } from './settingTypes';

// Pages that are laid out alike for the cloud and the direct link.

const hasGenerator = [isNot('DieselSelectionOfAccessMethod', 0)];

export const sharedSections = {
  communication: [{ options: ['modbusAddress', 'baudRate'] }],
  customSwitch: [
    {
      options: [
        'backUpDelay',
        'selfCheck',
        'backupBox',
        'outputDelay',
        'outputDelayTime',
        'balancing',
        'GFCI',
        'activeIsland',
        'parallel',
      ],
      fromSameRegisterOptions: usedSwitchBits,
    },
  ],
  powerControll: [
    { options: ['antiRefluxState', 'upPowerPct', 'compensate', 'powerFromGrid', 'controlModel'] },
    { options: ['ctRate', 'MaxOutputPower', 'DIPortSetting'] },
    { options: ['RCRMode'] },
    { options: ['Switch_14a'] },
  ],
  powerControllQ7ZDPlus: [{ options: ['antiRefluxState', 'upPowerPct'] }, { options: ['ctRate'] }],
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
  featureControllQ7ZDPlus: [{ options: ['commsWatchDog', 'EmergencyStop'] }],
  featureControllGrid: [{ options: ['EmergencyStop'] }],
  protection: [
    { options: ['tenMinutesOvervoltageSwitch', 'tenMinThreshold'] },
    {
      title: 'directConnection.ProtectionParameters.OverVSettings',
      options: [
        'undervoltageLimitValue',
        'undervoltageProtectionTime',
        'overvoltageLimitValue',
        'overvoltageProtectionTime',
        'secondundervoltagevalue',
        'secondundervoltagetime',
        'secondovervoltagevalue',
        'secondovervoltagetime',
      ],
    },
    {
      title: 'directConnection.ProtectionParameters.OverPSettings',
      options: [
        'underfrequencyLimitValue',
        'underfrequencyProtectionTime',
        'overfrequencyLimitValue',
        'overfrequencyProtectionTime',
        'secondunderfrequencyvalue',
        'secondunderfrequencytime',
        'secondoverfrequencyvalue',
        'secondoverfrequencytime',
      ],
    },
  ],
  dieselParams: [
    { options: ['DieselSelectionOfAccessMethod'] },
    {
      prejudgement: hasGenerator,
      options: ['DieselControlModel', 'DieselStart', ['DieselStartSOC', 'DieselStopSOC'], 'DieselEngineOutputMode'],
    },
    {
      prejudgement: hasGenerator,
      options: ['DieselNameplatePower', 'DieselMaxGeneratorPowerLimit', 'DieselStartDelay', 'DieselStopDelay'],
    },
  ],
} as const satisfies Record<string, readonly SettingSection[]>;
