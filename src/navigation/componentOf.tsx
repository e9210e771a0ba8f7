import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import appTheme from '@/theme/appTheme';
import { fetchAfterStart, getAfterStart, useAfterStart } from './fetchAfterStart';
import { LoadingPage } from './loading/LoadingPage';
import type { Page, PageTable } from './pages/PageTable';
import type { RouteNode } from './routes/routeNode';

/** What every session begins with. */
const firstPages: PageTable = {
  loading: () => LoadingPage,
  login: () => require('@/screens/account/login/Login').default,
};

const components = new Map<string, Page>();

/** The component that the stack shows for a route. It stays the same one, or an open page would begin anew. */
export function componentOf(node: RouteNode): Page {
  let component = components.get(node.name);
  if (!component) {
    component = firstPages[node.name]?.() ?? getAfterStart()?.stackComponentOf(node) ?? onceFetched(node);
    components.set(node.name, component);
  }
  return component;
}

/** Stands in for a page that was opened before the browser had its code. */
const onceFetched =
  (node: RouteNode): Page =>
  (props) => {
    const { t } = useI18nFormat();
    const code = useAfterStart();
    if (code === 'failed') {
      return (
        <View style={styles.page}>
          <Text style={styles.text}>{t('base.loadFailed')}</Text>
          <Button title={t('base.tryAgain')} width={190} onPress={fetchAfterStart} />
        </View>
      );
    }
    if (!code) {
      return (
        <View style={styles.page}>
          <ActivityIndicator color={appTheme.buttonColor} />
        </View>
      );
    }
    const Component = code.stackComponentOf(node);
    return <Component {...props} />;
  };

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: appTheme.gapColor },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary },
});
