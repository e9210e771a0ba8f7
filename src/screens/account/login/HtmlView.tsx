import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { WebPageView } from '@/components/kit/WebPageView';
import type { SettingsParams } from '@/core/navigation/params/settings';

/** Shows one page of the operator's portal under a title. */
export default function HtmlView() {
  const navigation = useNavigation();
  const { uri, title = '', uiStyle } = useRoute().params as SettingsParams['html-view'];
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const page = <WebPageView uri={uri} title={title} uiStyle={uiStyle} />;
  return uiStyle === 'card' ? page : <ScrollView>{page}</ScrollView>;
}
