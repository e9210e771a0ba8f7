import { ScrollView } from 'react-native';
import { usePageTitle } from '@/components/header/usePageTitle';
import { WebPageView } from '@/components/kit/WebPageView';
import { usePageParams } from '@/core/navigation/usePageParams';

/** Shows one page of the operator's portal under a title. */
export default function HtmlView() {
  const { uri, title = '', uiStyle } = usePageParams('html-view');
  usePageTitle(title);

  const page = <WebPageView uri={uri} title={title} uiStyle={uiStyle} />;
  return uiStyle === 'card' ? page : <ScrollView>{page}</ScrollView>;
}
