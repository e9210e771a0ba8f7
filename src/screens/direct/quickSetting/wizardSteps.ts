import type { DirectSettingCode } from '@/device/directSettings/settingMap';
import { isStorageInverter } from '@/device/identity/deviceSnRules';
import { is } from '@/device/settings/settingConditions';
import type { SettingSection } from '@/device/settings/settingTypes';
import type { TextKey } from '@/i18n/dictionary';

export interface WizardStep {
  title: TextKey;
  sections: readonly SettingSection<DirectSettingCode>[];
  /** The options of this setting fill the step. */
  choice?: DirectSettingCode;
}

const forAll: readonly WizardStep[] = [
  {
    title: 'directConnection.quickSetting.safety',
    sections: [{ options: ['safetySetting'] }],
    choice: 'safetySetting',
  },
  {
    title: 'directConnection.params.basicParams',
    sections: [
      { options: ['antiRefluxState', 'upPowerPct', 'compensate', 'powerFromGrid'] },
      { prejudgement: [is('phase', 1)], options: ['ctRate'] },
      { options: ['modbusAddress', 'baudRate'] },
      { options: ['breakPoint'] },
    ],
  },
];

const withBattery: readonly WizardStep[] = [
  {
    title: 'directConnection.quickSetting.battery',
    sections: [{ options: ['batteryMode'] }],
    choice: 'batteryMode',
  },
  { title: 'inverter.workMode', sections: [{ options: ['workMode', 'chargeManager'] }] },
];

/** What is set on a new inverter, in this order. */
export const wizardSteps = (sn: string) => (isStorageInverter(sn) ? [...forAll, ...withBattery] : forAll);
