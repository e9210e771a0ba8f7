import { ActivityIndicator } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

/** Fills the room of a document that is being drawn. */
export function Loader() {
  const { t } = useI18nFormat();
  return (
    <ActivityIndicator size={30} color={appTheme.buttonColor} aria-label={t('base.loading')} style={styles.view} />
  );
}

const styles = myStyleSheet.create({ view: { flex: 1 } });
