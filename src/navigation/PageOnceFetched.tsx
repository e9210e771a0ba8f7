import { ActivityIndicator, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { fetchAfterStart, useAfterStart } from './fetchAfterStart';
import { PageProblem } from './PageProblem';
import type { RouteNode } from './routes/routeNode';

/** Stands in for a page that was opened before the browser had its code. */
export function PageOnceFetched({ node, ...props }: { node: RouteNode }) {
  const { t } = useI18nFormat();
  const code = useAfterStart();
  if (code && code !== 'failed') {
    const Component = code.stackComponentOf(node);
    return <Component {...props} />;
  }
  if (code === 'failed') return <PageProblem text={t('base.loadFailed')} onRetry={fetchAfterStart} />;
  return (
    <View aria-busy style={styles.page}>
      <ActivityIndicator color={appTheme.buttonColor} aria-label={t('base.loading')} />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
