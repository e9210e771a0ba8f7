import { Text, View } from 'react-native';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { converteWorkMode } from '@/device/settings/workModeParams';
import { ink } from '@/theme/ink';

/** A work mode with the colour that it has on the day's bar. */
export function ModeName({ mode, isStrong = false }: { mode: unknown; isStrong?: boolean }) {
  const { t } = useI18nFormat();
  const { text, color = isStrong ? ink.error : ink.disabled } = converteWorkMode(mode);
  return (
    <View style={styles.mode}>
      <View style={[styles.square, { backgroundColor: color }]} />
      <Text style={[styles.name, isStrong && styles.strong]}>{t(textKey(text))}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  mode: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 12, height: 12, borderRadius: 2 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.normal },
  strong: { fontWeight: 'bold', color: ink.strong },
});
