import { WebPageView } from '@/components/kit/WebPageView';
import { base64Codec } from '@/core/format/base64Codec';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { appConfig } from '../../brand/appConfig';
import { useSessionV1 } from '../../core/session';

/** The edition's privacy policy, with the time at which the user has accepted it. */
export default function PrivacyPolicy() {
  const { t } = useI18nFormat();
  const { locale } = useSessionV1();
  const { showTime, time } = usePageParams('/pages/about/privacyPolicy');
  const shown = `showTime=${base64Codec.btoa(showTime ?? 'hide')}&time=${base64Codec.btoa(time ?? '')}`;
  return (
    <WebPageView
      uiStyle="card"
      title={t('privacyPolicy')}
      uri={`${appConfig.websiteUrl.privacyPolicy}${locale}&${shown}`}
    />
  );
}
