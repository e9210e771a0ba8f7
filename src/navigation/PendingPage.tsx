import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ScreenNodes } from './routes/routeTable';

const titleOf = (name: string) =>
  ScreenNodes.flatMap((node) => [node, ...(node.children ?? [])]).find((node) => node.name === name)?.options?.title;

/** Stands in for a page that this build leaves out. */
export function PendingPage() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { name } = useRoute();
  const title = titleOf(name);

  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {title ? t(title) : name}
      </Text>
      <Text style={styles.text}>{t('base.pagePending')}</Text>
      {navigation.canGoBack() && (
        <Pressable role="button" onPress={navigation.goBack} style={styles.back}>
          <Text style={styles.backText}>{t('base.back')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { fontSize: 18, fontWeight: '600', color: appTheme.fontPrimary, textAlign: 'center' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary, textAlign: 'center' },
  back: { marginTop: 16, minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  backText: { fontSize: 16, color: appTheme.buttonColor },
});
