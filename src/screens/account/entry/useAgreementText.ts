import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';

/** The sentence by which a user accepts the terms of use and the privacy policy. */
export function useAgreementText(): string {
  const { t } = useI18nFormat();
  return i18nFormat('login.agreeText', {
    loginRegisterUsage: t('login.register.usage'),
    loginRegisterPrivace: t('login.register.privace'),
  });
}
