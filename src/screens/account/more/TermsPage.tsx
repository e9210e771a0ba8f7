import { h5Url } from '@/api/apiConstants';
import { PolicyPage } from './PolicyPage';

export default function TermsPage() {
  return <PolicyPage title="setting.terms" path={h5Url.termsOfUse} />;
}
