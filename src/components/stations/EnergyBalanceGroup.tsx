import { memo } from 'react';
import { Text, View } from 'react-native';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { afterNumber } from '@/core/format/afterNumber';
import { numberFormatter } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { EnergyRingChart } from './EnergyRingChart';
import { Explanation } from './Explanation';

export interface BalanceEntry {
  color: string;
  percent: unknown;
  name: string;
  /** Explains the name. */
  desc?: string;
  /** The amount, in the unit of the group. */
  value: unknown;
}

interface EnergyBalanceGroupProps {
  title: string;
  consumption: unknown;
  consumptionUnit?: string;
  /** Explains the title. */
  desc?: string;
  options: BalanceEntry[];
}

/** Long sums are smaller: the disc has room for eight large digits. */
const sumSize = (sum: unknown) => Math.min(16, 130 / numberFormatter({ value: sum }).length);

/** A sum of energy and its parts: a ring with a legend. */
export const EnergyBalanceGroup = memo(function EnergyBalanceGroup({
  title,
  consumption,
  consumptionUnit = '--',
  desc: sumDesc,
  options,
}: EnergyBalanceGroupProps) {
  const { i18n } = useI18nFormat();
  return (
    <View style={styles.group}>
      <View style={styles.ring}>
        <EnergyRingChart options={options.map(({ percent, color }) => ({ value: percent, color }))} />
        <View style={styles.disc}>
          <Text allowFontScaling={false} numberOfLines={1} style={[styles.sum, { fontSize: sumSize(consumption) }]}>
            <NumberFormatter value={consumption} />
          </Text>
          <Text allowFontScaling={false} numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling={false} style={styles.title}>
            ({consumptionUnit})
          </Text>
          {sumDesc && <Explanation name={title} desc={sumDesc} />}
        </View>
      </View>
      {options.map(({ color, percent, name, desc, value }) => (
        <View key={name} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <View style={styles.texts}>
            <View style={styles.amount}>
              <Text style={styles.value}>
                <NumberFormatter value={value} />
                <Text style={styles.percent}>
                  {' ('}
                  <NumberFormatter value={percent} />
                  {afterNumber('%', i18n.language)})
                </Text>
              </Text>
              {desc && <Explanation name={name} desc={desc} />}
            </View>
            <Text android_hyphenationFrequency="normal" style={styles.name}>
              {name}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
});

const styles = myStyleSheet.create({
  group: { flex: 1, gap: 12 },
  ring: { width: 120, height: 120, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    width: 94,
    height: 94,
    paddingHorizontal: 4,
    borderRadius: 47,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.disc,
  },
  sum: { lineHeight: 22, fontWeight: 'bold', color: ink.strong, fontVariant: ['tabular-nums'] },
  title: { fontSize: 11, lineHeight: 16, color: ink.normal },
  entry: { flexDirection: 'row', gap: 6 },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4 },
  texts: { flex: 1 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong, fontVariant: ['tabular-nums'] },
  percent: { fontSize: 12 },
  name: { fontSize: 12, lineHeight: 16, color: ink.normal },
});
