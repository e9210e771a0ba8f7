import { Text } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Why nothing can be confirmed, above the grey button. */
export function OfflineNote() {
  const { t } = useI18nFormat();
  return <Text style={styles.note}>{t('deviceMaintainOffLine')}</Text>;
}

const styles = myStyleSheet.create({
  note: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: ink.normal },
});
