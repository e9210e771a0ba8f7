import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { PullRefresh } from '@/components/kit/PullRefresh';
import { useRefreshing } from '@/components/kit/useRefreshing';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

interface PageV1Props<Value> {
  of: Pick<Fetched<Value>, 'state' | 'value' | 'hasFailed' | 'reload'>;
  /** Draws the value. */
  children: (value: NonNullable<Value>) => ReactNode;
  /** Buttons that stay in view below the page. */
  foot?: ReactNode;
}

/** A scrolling legacy page of something fetched in all its states; a pull asks again. Fields stay above the keyboard. */
export function PageV1<Value>({ of, children, foot }: PageV1Props<Value>) {
  const pull = useRefreshing(false, of.reload);
  const paddingBottom = useSafeBottomHeight();
  return (
    <View style={styles.page}>
      <KeyboardView
        tabIndex={0}
        refreshControl={<PullRefresh {...pull} />}
        contentContainerStyle={[styles.content, !foot && { paddingBottom }]}
      >
        <StateView of={of}>{children}</StateView>
      </KeyboardView>
      {foot && <View style={[styles.foot, { paddingBottom }]}>{foot}</View>}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 12, padding: themeV1.contentPadding },
  foot: { gap: 12, paddingTop: 12, paddingHorizontal: themeV1.contentPadding },
});
