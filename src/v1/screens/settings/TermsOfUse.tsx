import { WebPageView } from '@/components/kit/WebPageView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { appConfig } from '@/v1/brand/appConfig';
import { useSessionV1 } from '@/v1/core/session';

/** The edition's terms of use. */
export default function TermsOfUse() {
  const { t } = useI18nFormat();
  const { locale } = useSessionV1();
  return <WebPageView uiStyle="card" title={t('setting.terms')} uri={`${appConfig.websiteUrl.termsOfUse}${locale}`} />;
}
