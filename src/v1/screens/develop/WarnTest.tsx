import { WebPageView } from '@/components/kit/WebPageView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import appTheme from '@/theme/appTheme';

const { domain } = appTheme;

/** For developers: the first page of their web host. */
export default function WarnTest() {
  const { t } = useI18nFormat();
  return <WebPageView uiStyle="card" title={t('pushMethod')} uri={typeof domain === 'string' ? domain : domain.DEV} />;
}
