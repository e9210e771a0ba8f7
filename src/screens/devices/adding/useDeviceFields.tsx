import { Platform } from 'react-native';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { typedCode } from '@/core/format/typedCode';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { codeProblem, nameProblem } from './deviceProblems';

const required = { isShown: true, isRequired: true };
const digits = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'number-pad';

/** The fields that tell of a device, for the forms that add, replace and name one. */
export function useDeviceFields() {
  const { t } = useI18nFormat();

  const tell = (problemOf: (text: string) => TextKey | undefined) => (text?: string) => {
    const problem = problemOf(text ?? '');
    return problem && t(problem);
  };
  const scanButton = (title: string, scan: () => void) => (
    <CustomIcon
      name="icon_app_scan_24"
      color={appTheme.buttonColor}
      aria-label={`${t('device.barCodeScanner')}: ${title}`}
      onPress={scan}
    />
  );

  return {
    sn: (problemOf: (sn: string) => TextKey | undefined, scan: () => void): FormFieldOption => ({
      ...required,
      key: 'sn',
      title: t('base.SN'),
      autoCapitalize: 'characters',
      verify: tell((text) => problemOf(typedCode(text))),
      suffix: scanButton(t('base.SN'), scan),
    }),
    code: (scan?: () => void): FormFieldOption => ({
      ...required,
      key: 'code',
      title: t('device.checkCode'),
      keyboardType: digits,
      verify: tell((text) => codeProblem(typedCode(text))),
      suffix: scan && scanButton(t('device.checkCode'), scan),
    }),
    deviceName: (title: TextKey = 'device.deviceName'): FormFieldOption => ({
      ...required,
      key: 'deviceName',
      title: t(title),
      keyboardType: 'email-address',
      verify: tell(nameProblem),
    }),
    meterType: (): FormFieldOption => ({
      ...required,
      key: 'meterType',
      title: t('device.meterType'),
      type: 'pick',
      options: [
        { value: 'onlineMeter', text: t('device.onlineMeter'), desc: t('device.onlineMeterDesc') },
        { value: 'tripartiteMeter', text: t('device.tripartiteMeter'), desc: t('device.tripartiteMeterDesc') },
      ],
      config: { hideHeader: false, layout: 'single:title+desc' },
    }),
  };
}
