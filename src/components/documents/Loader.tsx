import { ActivityIndicator } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';

/** Fills the room of a document that is being drawn. */
export function Loader() {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return <ActivityIndicator size={30} color={buttonColor} aria-label={t('base.loading')} style={styles.view} />;
}

const styles = myStyleSheet.create({ view: { flex: 1 } });
