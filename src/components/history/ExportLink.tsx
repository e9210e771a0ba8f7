import { Text } from 'react-native';
import { TouchWithRoleControl } from '@/components/role/TouchWithRoleControl';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { linkColor } from '@/theme/linkColor';

/** Leads from a chart to the export of what it shows; only there for those who may. */
export function ExportLink({ onPress }: { onPress: () => void }) {
  const { t } = useI18nFormat();
  return (
    <TouchWithRoleControl action="device_export" noDisable onPress={onPress} style={styles.link}>
      <Text style={styles.text}>{`${t('export.exportTitle')} >`}</Text>
    </TouchWithRoleControl>
  );
}

const styles = myStyleSheet.create({
  link: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center' },
  text: { fontSize: 12, lineHeight: 18, color: linkColor },
});
