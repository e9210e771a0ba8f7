import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** The coloured head of the check's pages; a card covers its lower edge. */
export function CheckBand({ title, children }: { title?: string; children?: ReactNode }) {
  const { buttonColor } = useAccent();
  return (
    <View style={[styles.band, { backgroundColor: buttonColor }]}>
      {children}
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
    </View>
  );
}

/** Of the card that follows the band. */
export const overBand = { marginTop: -40, marginHorizontal: 16, width: 'auto' } as const;

const styles = myStyleSheet.create({
  band: { alignItems: 'center', gap: 16, paddingTop: 24, paddingBottom: 64 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: ink.paper },
});
