import { Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { FormulaBox } from './FormulaBox';
import { NumberInput } from './NumberInput';
import { StarNote } from './StarNote';
import type { Charge, Charges } from './verifyFee';

interface ChargeFieldsProps {
  charges: Charges;
  errors: Charges;
  /** The currency of the fees. */
  unit: string;
  isRequired?: boolean;
  disabled?: boolean;
  onChange: (change: Partial<Charges>) => void;
}

/** What makes the prices that are paid out of those of the source. */
export function ChargeFields({ charges, errors, unit, isRequired, disabled, onChange }: ChargeFieldsProps) {
  const { t } = useI18nFormat();
  const input = (charge: Charge, suffix = `${unit}/kWh`) => (
    <NumberInput
      isLast={charge !== 'distributionFee'}
      title={t(`AIMode.${charge}`)}
      suffix={suffix}
      isRequired={isRequired}
      disabled={disabled}
      value={charges[charge]}
      error={errors[charge]}
      onChange={(text) => onChange({ [charge]: text })}
    />
  );
  const [exportPrice, importPrice] = [t('AIMode.actualExportPrice'), t('AIMode.actualImportPrice')];

  return (
    <View style={styles.cards}>
      <Card contentStyle={styles.card}>
        <Text role="heading" style={styles.title}>
          {exportPrice}
        </Text>
        {input('handlingFee')}
        <View style={styles.formula}>
          <FormulaBox title={exportPrice}>
            {i18nFormat('AIMode.actualExportPriceFormula', { actualExportPrice: '' })}
          </FormulaBox>
        </View>
      </Card>
      <Card contentStyle={styles.card}>
        <Text role="heading" style={styles.title}>
          {importPrice}
        </Text>
        {input('distributionFee')}
        {input('taxRate', '%')}
        <View style={styles.formula}>
          <FormulaBox title={importPrice}>
            {i18nFormat('AIMode.actualImportPriceFormula', { actualImportPrice: '' })}
          </FormulaBox>
        </View>
      </Card>
      <StarNote>{t('AIMode.standardPrice')}</StarNote>
    </View>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16 },
  card: { paddingVertical: 16 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  formula: { marginTop: 16 },
});
