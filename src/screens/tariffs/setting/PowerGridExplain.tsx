import { ScrollView, Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { FormulaBox } from './FormulaBox';

/** Amperes of a breaker, and the kW that it carries on three phases of 230 V. */
const breakers = [
  [16, 11],
  [20, 13.8],
  [32, 22],
] as const;

/** Which import limit suits which breaker. */
export default function PowerGridExplain() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
      <Card contentStyle={styles.card}>
        <Text style={styles.text}>{t('AIMode.gridTipTitle')}</Text>
        {breakers.map(([currentNum, power]) => (
          <FormulaBox key={currentNum}>
            {i18nFormat('AIMode.gridTip', { currentNum, powerNum: decimalFormatter(power) })}
          </FormulaBox>
        ))}
        <Text style={styles.text}>{t('AIMode.gridTipFormula')}</Text>
        <FormulaBox>{`${t('AIMode.ACBreakerCurrent')} × 3 × 230`}</FormulaBox>
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { padding: 16 },
  card: { gap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
