import { Text, View } from 'react-native';
import { Explanation } from '@/components/stations/Explanation';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';
import type { EnergyShareV1 } from '@/v1/api/station';
import { shareOf } from './shareOf';

type Figure = EnergyShareV1['eUse'];

interface EnergySharesProps {
  /** Nothing while they are not known. */
  figures?: EnergyShareV1 | null;
  /** The first sum can be explained. */
  isExplained: boolean;
  /** Something else than the inverters produces too. */
  hasOthers: boolean;
}

/** How much of what a period made, and of what it used, was used from the own roof; the rest went to or came from the grid. */
export function EnergyShares({ figures, isExplained, hasOthers }: EnergySharesProps) {
  const { t } = useI18nFormat();
  const { eDayTotal, eUse, eUseSelf, eMeterTotalSell, eMeterTotalBuy } = figures ?? {};
  const explanation = t(hasOthers ? 'qmkSystemGenText' : 'sysGenerationmFormula');
  return (
    <View style={styles.row}>
      <Sum
        name="sysOutput"
        sum={eDayTotal}
        own={eUseSelf}
        rest={eMeterTotalSell}
        restName="sale"
        explanation={isExplained ? explanation : undefined}
      />
      <Sum name="sysUsePower" sum={eUse} own={eUseSelf} rest={eMeterTotalBuy} restName="purchaseElectricity" />
    </View>
  );
}

interface SumProps {
  name: TextKey;
  sum: Figure;
  own: Figure;
  rest: Figure;
  restName: TextKey;
  explanation?: string;
}

const colors = { own: '#5db1f9', rest: '#f9cf5d' };

function Sum({ name, sum, own, rest, restName, explanation }: SumProps) {
  const { t } = useI18nFormat();
  const share = shareOf(own, sum);
  return (
    <View style={styles.sum}>
      <View style={styles.head}>
        <Text style={styles.name}>{t(name)}</Text>
        {explanation && <Explanation name={t(name)} desc={explanation} />}
      </View>
      <Text style={styles.total}>{quantityText(sum, 'kWh')}</Text>
      <View style={[styles.bar, share.part === undefined && styles.unknown]}>
        <View style={[styles.filled, { width: `${share.filled}%` }]} />
        <Text maxFontSizeMultiplier={1.2} style={styles.percent}>
          {share.part !== undefined && quantityText(share.part, '%')}
        </Text>
        <Text maxFontSizeMultiplier={1.2} style={styles.percent}>
          {share.rest && quantityText(share.rest, '%')}
        </Text>
      </View>
      <Part color={colors.own} name={t('spontaneousUse')} value={own} />
      <Part color={colors.rest} name={t(restName)} value={rest} />
    </View>
  );
}

const Part = ({ color, name, value }: { color: string; name: string; value: Figure }) => (
  <View style={styles.part}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <View style={styles.texts}>
      <Text style={styles.value}>{quantityText(value, 'kWh')}</Text>
      <Text android_hyphenationFrequency="normal" style={styles.name}>
        {name}
      </Text>
    </View>
  </View>
);

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginTop: 24 },
  sum: { flex: 1, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { fontSize: 12, lineHeight: 16, color: ink.normal },
  total: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong, fontVariant: ['tabular-nums'] },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 20,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.rest,
  },
  unknown: { backgroundColor: ink.line },
  filled: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: colors.own },
  percent: { fontSize: 11, lineHeight: 20, color: ink.strong, fontVariant: ['tabular-nums'] },
  part: { flexDirection: 'row', gap: 6 },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4 },
  texts: { flex: 1 },
  value: { fontSize: 14, lineHeight: 20, color: ink.strong, fontVariant: ['tabular-nums'] },
});
