import { WebPageView } from '@/components/kit/WebPageView';
import { appConfig } from '@/v1/brand/appConfig';
import { useSessionV1 } from '@/v1/core/session';

/** The edition's terms of use. */
export default function TermsOfUse() {
  const { locale } = useSessionV1();
  return <WebPageView uiStyle="card" uri={`${appConfig.websiteUrl.termsOfUse}${locale}`} />;
}
