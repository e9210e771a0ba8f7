import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { RefreshView } from '@/components/kit/RefreshView';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { acrossWindow, besidePage } from '@/platform/besidePage';
import { ink } from '@/theme/ink';

/** The scrolling part of a page with a coloured head, which goes on to the edges of a wide window as the header does. */
export const BandView = ({ children }: { children: ReactNode }) => (
  <RefreshView hasPullRefresh={false} style={styles.view} contentContainerStyle={styles.content}>
    {children}
  </RefreshView>
);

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
  view: { marginHorizontal: acrossWindow },
  content: { flexGrow: 1, paddingHorizontal: besidePage },
  band: { alignItems: 'center', gap: 16, marginHorizontal: acrossWindow, paddingTop: 24, paddingBottom: 64 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: ink.paper },
});
