import { memo, type ReactNode, type Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { PullRefresh } from './PullRefresh';
import { useRefreshing } from './useRefreshing';

interface RefreshViewProps extends Omit<ScrollViewProps, 'style'> {
  isLoading?: boolean;
  /** The sign turns until the promise that it gives is settled. */
  onRefresh?: () => unknown;
  hasPullRefresh?: boolean;
  /** Leaves a little room after the content. */
  hasPlaceholder?: boolean;
  /** On iOS, makes the scroll view anew whenever `isLoading` changes. */
  enabledLoadingRefresh?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollView>;
  children?: ReactNode;
}

/** The scrolling body of a page, which a pull from above refreshes. */
export const RefreshView = memo(function RefreshView({
  isLoading = false,
  onRefresh,
  hasPullRefresh = true,
  hasPlaceholder = true,
  enabledLoadingRefresh = false,
  style,
  children,
  ...others
}: RefreshViewProps) {
  const pull = useRefreshing(isLoading, onRefresh);
  const isMadeAnew = enabledLoadingRefresh && Platform.OS === 'ios';
  return (
    <View style={[styles.view, style]}>
      <ScrollView
        key={isMadeAnew ? String(isLoading) : undefined}
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        style={styles.ring}
        contentContainerStyle={styles.content}
        refreshControl={hasPullRefresh ? <PullRefresh {...pull} /> : undefined}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        {...others}
      >
        {children}
        {hasPlaceholder && <View style={styles.placeholder} />}
      </ScrollView>
    </View>
  );
});

const styles = myStyleSheet.create({
  view: { flex: 1 },
  // Around the view the keyboard's ring would be cut off.
  ring: { outlineOffset: -3 },
  content: { flexGrow: 1 },
  placeholder: { height: 20 },
});
