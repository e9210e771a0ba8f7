import { newAndOldMachines } from '@/device/capabilities/deviceFeatures';
import type { SettingCode, SettingContext } from '@/device/settings/settingTypes';
import type { TextKey } from '@/i18n/dictionary';

const questions: { readonly [Code in SettingCode]?: TextKey } = {
  quickSwitch: 'paramsController.oldMachineQuickSwitchInfo',
  LoadControlMode: 'paramsController.oldMachineLoadManageInfo',
};

/** On older machines these two share an output: who switches one of them on is asked first, as the other one goes off. */
export function oldMachineQuestion(
  code: SettingCode,
  value: number,
  { link, sn, read }: SettingContext,
): TextKey | undefined {
  if (link !== 'cloud' || value === 0 || read(code) !== 0) return undefined;
  const versions = {
    HardwareVersion1: read('HardwareVersion1'),
    HardwareVersion2: read('HardwareVersion2'),
  };
  return newAndOldMachines(sn, versions) ? questions[code] : undefined;
}
