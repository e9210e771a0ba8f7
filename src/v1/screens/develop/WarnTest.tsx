import { WebPageView } from '@/components/kit/WebPageView';
import appTheme from '@/theme/appTheme';

const { domain } = appTheme;

/** For developers: the first page of their web host. */
export default function WarnTest() {
  return <WebPageView uiStyle="card" uri={typeof domain === 'string' ? domain : domain.DEV} />;
}
