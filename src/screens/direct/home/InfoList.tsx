import { Text, View } from 'react-native';
import { ValueRows } from '@/components/cards/ValueRows';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { setText } from '@/platform/clipboard';
import { ink } from '@/theme/ink';
import type { InfoRow } from './inverterRows';

interface InfoListProps {
  title: string;
  options: readonly InfoRow[];
}

/** A card of facts with their names. */
export const InfoList = ({ title, options }: InfoListProps) => (
  <Card containerStyle={styles.card}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <ValueRows
      rows={options.map(({ title: label, value, canCopy }) => ({
        label,
        value: canCopy ? <Copyable text={value} /> : value || '--',
      }))}
    />
  </Card>
);

function Copyable({ text }: { text: string }) {
  const { t } = useI18nFormat();
  const copy = async () => {
    if (await setText(text)) showToast({ title: t('base.copySuccess'), type: 'success', duration: 2000 });
  };
  return (
    <View style={styles.copyable}>
      <Text style={styles.text}>{text}</Text>
      <CustomIcon name="icon_app_copy_20" size={20} onPress={copy} aria-label={t('base.copy')} />
    </View>
  );
}

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong, textAlign: 'center' },
  copyable: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
