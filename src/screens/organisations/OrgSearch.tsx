import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SearchTextInput } from '@/components/filters/SearchTextInput';
import { Card } from '@/components/kit/Card';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface OrgSearchProps {
  value: string;
  onChange: (text: string) => void;
  children: ReactNode;
}

/** A card that fills the page: a search box for organisations, and what is found or offered. */
export function OrgSearch({ value, onChange, children }: OrgSearchProps) {
  const { t } = useI18nFormat();
  const marginBottom = useSafeBottomHeight();
  return (
    <Card containerStyle={[styles.card, { marginBottom }]} contentStyle={styles.content}>
      <SearchTextInput
        value={value}
        onChangeText={onChange}
        placeholder={t('orgDetail.componyNameEmailCode')}
        showClear
        style={styles.search}
      />
      <View style={styles.body}>{children}</View>
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { flex: 1, marginTop: 16, marginHorizontal: 16 },
  content: { flex: 1, gap: 8, paddingHorizontal: 0 },
  search: { marginHorizontal: 16 },
  body: { flex: 1 },
});
