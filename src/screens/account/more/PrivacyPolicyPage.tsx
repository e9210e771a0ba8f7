import { h5Url } from '@/api/apiConstants';
import { PolicyPage } from './PolicyPage';

export default function PrivacyPolicyPage() {
  return <PolicyPage title="setting.privacyPolicy" path={h5Url.privacyPolicy} />;
}
