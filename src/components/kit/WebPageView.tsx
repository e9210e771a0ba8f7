import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { WebPage } from '@/platform/WebPage';

interface WebPageViewProps {
  /** "card": the page fills a card. "default": the view is as high as the page says. */
  uiStyle?: 'card' | 'default';
  uri: string;
  /** Names the page to screen readers. */
  title?: string;
  /** False keeps the page of a card from going to an address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** Called when the page has loaded or failed to. */
  onLoadEnd?: () => void;
}

/** Height of a page that has not told its own. */
const FIRST_HEIGHT = 150;

/** A page of the operator's portal within a page of the client. */
export function WebPageView({
  uiStyle = 'default',
  uri,
  title = '',
  onShouldStartLoadWithRequest = () => true,
  onLoadEnd,
}: WebPageViewProps) {
  const { t } = useI18nFormat();
  const bottomHeight = useSafeBottomHeight();
  const [height, setHeight] = useState(FIRST_HEIGHT);
  const page = { uri, title, onLoadEnd, problem: { text: t('base.loadFailed'), retry: t('base.tryAgain') } };

  if (uiStyle === 'card') {
    return (
      <Card containerStyle={[styles.card, { marginBottom: bottomHeight }]} contentStyle={styles.content}>
        <WebPage {...page} mayOpen={(url) => onShouldStartLoadWithRequest({ url })} />
      </Card>
    );
  }
  return (
    <View style={{ height }}>
      <WebPage {...page} onHeight={setHeight} />
    </View>
  );
}

const styles = myStyleSheet.create({
  card: { flex: 1, marginTop: 16, marginHorizontal: 16 },
  content: { flex: 1, paddingHorizontal: 0, paddingVertical: 10 },
});
