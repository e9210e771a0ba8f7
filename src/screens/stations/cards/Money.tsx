import { View } from 'react-native';
import type { Figure } from '@/api/types';
import { GradientText } from '@/components/kit/GradientText';
import { numberFormatter } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface MoneyProps {
  value?: Figure;
  unit?: string;
  fontSize?: number;
}

/** A sum in the colours of money. */
export function Money({ value, unit, fontSize = 18 }: MoneyProps) {
  // Written anew when the language changes.
  useI18nFormat();
  return (
    <View style={styles.row}>
      <GradientText allowFontScaling={false} style={[styles.figure, { fontSize }]}>
        {numberFormatter({ value })}
      </GradientText>
      {unit ? (
        <GradientText allowFontScaling={false} style={{ fontSize: Math.min(10, fontSize) }}>
          {unit}
        </GradientText>
      ) : null}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
  figure: { lineHeight: 22, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
