import { memo } from 'react';
import { Text, View } from 'react-native';
import type { GenerationTotals } from '@/api/types';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import type { CardState } from '@/components/state/CardState';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';
import { Figure } from './Figure';
import { FigureCard } from './FigureCard';

export type GenerationTotalsCardProps = Partial<GenerationTotals> & CardState;

interface Total {
  icon: CustomIconName;
  value: 'powerGenerationToday' | 'powerGenerationMonth' | 'powerGenerationYear' | 'cumulativePowerGeneration';
  label: TextKey;
}

const rows: Total[][] = [
  [
    { icon: 'icon_app_production-today_20', value: 'powerGenerationToday', label: 'device.todayGe' },
    { icon: 'icon_app_E-thismonth_20', value: 'powerGenerationMonth', label: 'overview.monthGeCapacity' },
  ],
  [
    { icon: 'icon_app_E-thisyear_20', value: 'powerGenerationYear', label: 'overview.yearGeCapacity' },
    {
      icon: 'icon_app_production-total_20',
      value: 'cumulativePowerGeneration',
      label: 'overView.TotalPowerGeneration',
    },
  ],
];

/** What a station produced today, this month, this year and in all. */
export const GenerationTotalsCard = memo(function GenerationTotalsCard({
  state,
  onRetry,
  ...totals
}: GenerationTotalsCardProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return (
    <FigureCard state={state} onRetry={onRetry}>
      <View style={styles.rows}>
        {rows.map((row) => (
          <View key={row[0].value} style={styles.row}>
            {row.map(({ icon, value, label }) => (
              <View key={value} style={styles.total}>
                <CustomIcon name={icon} size={20} color={buttonColor} />
                <View style={styles.texts}>
                  <Figure value={totals[value]} unit={`${value}Unit` in totals ? totals[`${value}Unit`] : 'kWh'} />
                  <Text android_hyphenationFrequency="normal" style={styles.label}>
                    {t(label)}
                  </Text>
                </View>
              </View>
            ))}
          </View>
        ))}
      </View>
    </FigureCard>
  );
});

const styles = myStyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  total: { flex: 1, flexDirection: 'row', gap: 8 },
  texts: { flex: 1 },
  label: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
