import { type ReactNode, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { WebPage } from '@/platform/WebPage';
import { ink } from '@/theme/ink';

interface DocumentViewProps {
  uri: string;
  title: string;
  /** Hides the document, which is drawn all the same. */
  cover?: ReactNode;
  onLoadEnd?: () => void;
}

/** A document as the web host draws it. */
export function DocumentView({ uri, title, cover, onLoadEnd }: DocumentViewProps) {
  const { t } = useI18nFormat();
  const isCovered = !!cover;
  const document = useRef<View>(null);
  useEffect(() => {
    // The Tab key would lead into a frame that nobody sees.
    if (Platform.OS === 'web') Object.assign(document.current ?? {}, { inert: isCovered });
  }, [isCovered]);
  const problem = { text: t('base.loadFailed'), retry: t('base.tryAgain') };
  return (
    <View style={styles.view}>
      <View ref={document} aria-hidden={isCovered} style={[styles.view, isCovered && styles.hidden]}>
        <WebPage uri={uri} title={title} problem={problem} onLoadEnd={onLoadEnd} style={styles.view} />
      </View>
      {isCovered && <View style={styles.cover}>{cover}</View>}
    </View>
  );
}

const styles = myStyleSheet.create({
  view: { flex: 1 },
  hidden: { opacity: 0 },
  cover: { ...myStyleSheet.absoluteFillObject, backgroundColor: ink.paper },
});
