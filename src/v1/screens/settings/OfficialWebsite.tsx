import { WebPageView } from '@/components/kit/WebPageView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { appConfig } from '@/v1/brand/appConfig';

/** The edition's website. */
export default function OfficialWebsite() {
  const { t } = useI18nFormat();
  return <WebPageView uiStyle="card" title={t('officialWebsite')} uri={appConfig.websiteUrl.officialWebsite} />;
}
