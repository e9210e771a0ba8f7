import { memo } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import type { CardState } from '@/components/state/CardState';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Figure } from './Figure';
import { FigureCard } from './FigureCard';

export interface ContributionCardProps
  extends CardState,
    Partial<Record<'co2Reduction' | 'treeEquals' | 'coalReduction', string | number | null>> {
  /** Of what is weighed, where the values don't tell it. */
  weightUnit?: string;
}

const contributions = [
  { icon: 'icon_app_co2-icon_40', value: 'co2Reduction', label: 'overView.CO2Reduction' },
  { icon: 'icon_app_tree-icon_40', value: 'treeEquals', label: 'overview.treeEquals' },
  { icon: 'icon_app_coal-icon_40', value: 'coalReduction', label: 'overview.coalReduction' },
] as const;

/** What a station has spared the air. */
export const ContributionCard = memo(function ContributionCard({
  state,
  onRetry,
  weightUnit,
  ...values
}: ContributionCardProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return (
    <FigureCard state={state} onRetry={onRetry}>
      <View style={styles.row}>
        {contributions.map(({ icon, value, label }) => (
          <View key={value} style={styles.column}>
            <CustomIcon name={icon} size={40} color={buttonColor} aria-label={t(label)} />
            <Figure
              value={values[value]}
              unit={value === 'treeEquals' ? undefined : weightUnit}
              style={styles.figure}
            />
          </View>
        ))}
      </View>
    </FigureCard>
  );
});

const styles = myStyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  figure: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
