import { ActivityIndicator, Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { fetchAfterStart, useAfterStart } from './fetchAfterStart';
import type { RouteNode } from './routes/routeNode';

/** Stands in for a page that was opened before the browser had its code. */
export function PageOnceFetched({ node, ...props }: { node: RouteNode }) {
  const { t } = useI18nFormat();
  const code = useAfterStart();
  if (code && code !== 'failed') {
    const Component = code.stackComponentOf(node);
    return <Component {...props} />;
  }
  return (
    <View style={styles.page}>
      {code === 'failed' ? (
        <>
          <Text style={styles.text}>{t('base.loadFailed')}</Text>
          <Button title={t('base.tryAgain')} width={190} onPress={fetchAfterStart} />
        </>
      ) : (
        <ActivityIndicator color={appTheme.buttonColor} />
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: appTheme.gapColor },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary },
});
