import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** A formula or an example, set off from the text around it. */
export const FormulaBox = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.box}>
    {title && <Text style={styles.title}>{title}</Text>}
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = myStyleSheet.create({
  box: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.06) },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
