import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { WebPageView } from '@/components/kit/WebPageView';
import { usePageParams } from '@/core/navigation/usePageParams';

/** Shows one page of the operator's portal under a title. */
export default function HtmlView() {
  const navigation = useNavigation();
  const { uri, title = '', uiStyle } = usePageParams('html-view');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const page = <WebPageView uri={uri} title={title} uiStyle={uiStyle} />;
  return uiStyle === 'card' ? page : <ScrollView>{page}</ScrollView>;
}
