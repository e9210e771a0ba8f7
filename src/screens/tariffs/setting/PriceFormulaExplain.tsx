import { ScrollView, Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { FormulaBox } from './FormulaBox';
import { StarNote } from './StarNote';

/** How the prices that are paid come about. */
export default function PriceFormulaExplain() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
      <Card contentStyle={styles.card}>
        <Text role="heading" style={styles.title}>
          {t('AIMode.eletricPriceInstruct')}
        </Text>
        <FormulaBox title={t('AIMode.actualExportPrice')}>
          {i18nFormat('AIMode.actualExportPriceFormula', { actualExportPrice: '' })}
        </FormulaBox>
        <StarNote>{t('AIMode.handlingFeeFormula')}</StarNote>
        <FormulaBox title={t('AIMode.actualImportPrice')}>
          {i18nFormat('AIMode.actualImportPriceFormula', { actualImportPrice: '' })}
        </FormulaBox>
        <StarNote>{t('AIMode.distributionFeeExplain')}</StarNote>
        <StarNote>{t('AIMode.taxRateExplain')}</StarNote>
        <Text style={styles.text}>{t('AIMode.priceExplain')}</Text>
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { padding: 16 },
  card: { gap: 12 },
  title: {
    paddingLeft: 8,
    borderLeftWidth: 3,
    borderColor: appTheme.buttonColor,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: ink.strong,
  },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
