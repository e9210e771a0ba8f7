import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** What to do when no inverter is found in the network. */
export function SearchTips() {
  const { t } = useI18nFormat();
  return (
    <View style={styles.tips}>
      <Text style={styles.title}>{t('login.searchDeviceTip')}</Text>
      <Text style={styles.tip}>{t('login.searchDeviceTip1')}</Text>
      <Text style={styles.tip}>{t('login.searchDeviceTip2')}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  tips: { marginHorizontal: 32, gap: 4 },
  title: { fontSize: 14, lineHeight: 20, color: ink.strong },
  tip: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
