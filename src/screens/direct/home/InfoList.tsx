import { Text, View } from 'react-native';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { CustomIcon } from '@/components/icons/CustomIcon';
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
  <TitledCard title={title} style={styles.card}>
    <ValueRows
      rows={options.map(({ title: label, value, canCopy }) => ({
        label,
        value: canCopy ? <Copyable text={value} /> : value || '--',
      }))}
    />
  </TitledCard>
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
  copyable: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
