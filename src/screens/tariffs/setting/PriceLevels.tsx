import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

interface PriceLevelsProps {
  /** The names of the high, the normal and the low level. */
  names?: readonly [TextKey, TextKey, TextKey];
  high: ReactNode;
  /** Follows from the other two. */
  normal: { caption: string; text: string };
  low: ReactNode;
}

const priceNames = ['AIMode.HighPrice', 'AIMode.NormalPrice', 'AIMode.LowPrice'] as const;

/** What parts the prices of a day into high, normal and low ones. */
export function PriceLevels({ names = priceNames, high, normal, low }: PriceLevelsProps) {
  const { t } = useI18nFormat();
  const name = (key: TextKey) => (
    <Text role="heading" style={styles.name}>
      {t(key)}
    </Text>
  );
  return (
    <>
      {name(names[0])}
      {high}
      {name(names[1])}
      <View style={styles.normal}>
        <Text style={styles.caption}>{normal.caption}</Text>
        <Text style={styles.text}>{normal.text}</Text>
      </View>
      {name(names[2])}
      {low}
    </>
  );
}

const styles = myStyleSheet.create({
  name: { marginTop: 16, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  // In line with the rows of the other two, which keep room for a star.
  normal: { paddingTop: 18, paddingBottom: 8, paddingLeft: 7.3, borderBottomWidth: 1, borderColor: ink.line },
  caption: { fontSize: 12, lineHeight: 18, color: ink.normal },
  text: { fontSize: 16, lineHeight: 24, fontVariant: ['tabular-nums'], color: ink.weak },
});
