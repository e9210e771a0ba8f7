import { memo, type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { LoadProblem } from './LoadProblem';
import { PullRefresh } from './PullRefresh';
import { RowList } from './RowList';
import type { RowListHandle, RowListProps } from './RowList.types';
import { useRefreshing } from './useRefreshing';

interface ListViewProps<Row>
  extends Omit<RowListProps<Row>, 'data' | 'onDrag' | 'onEndReached' | 'header' | 'footer' | 'refreshControl'> {
  data: readonly Row[] | null | undefined;
  refreshing?: boolean;
  /** The sign turns until the promise that it gives is settled. */
  onRefresh?: () => unknown;
  /** Asks for the next page: once the user has moved the list, whenever its end is in view. */
  onEndReached?: () => void;
  isLastPage?: boolean;
  /** Asks once more for what could not be loaded; the foot of the list then tells of it. */
  onRetry?: () => void;
  /** Stands above the first row and scrolls with the rows. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** The row to scroll to once, after the list has appeared. Needs `itemHeight`. */
  defaultIndex?: number;
  flatListRef?: Ref<RowListHandle>;
}

/** The first scroll waits until the page has settled. */
const FIRST_SCROLL_MS = 500;

function handOver<Value>(ref: Ref<Value> | undefined, value: Value | null): void {
  if (typeof ref === 'function') ref(value);
  else if (ref) ref.current = value;
}

/** A list whose page loads its rows page by page. */
function PlainListView<Row>({
  data,
  refreshing = false,
  onRefresh,
  onEndReached,
  isLastPage = true,
  onRetry,
  children,
  containerStyle,
  itemHeight,
  defaultIndex,
  flatListRef,
  ref,
  ...others
}: ListViewProps<Row>) {
  const pull = useRefreshing(refreshing, onRefresh);
  const list = useRef<RowListHandle>(null);
  const rows = data ?? [];
  const { length } = rows;

  const isDragged = useRef(false);
  /** How many rows there were when the list last reported its end, and when it last asked for more. */
  const endOf = useRef(0);
  const askedAt = useRef<number>(undefined);
  const askForMore = () => {
    // What could not be had is asked for again by the next drag.
    if (!isDragged.current || askedAt.current === length) return;
    askedAt.current = length;
    onEndReached?.();
  };

  const [height, setHeight] = useState(0);
  const firstScroll = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (firstScroll.current || !height || !length || !itemHeight || !defaultIndex) return;
    if (defaultIndex + 1 <= height / itemHeight) return;
    const offset = defaultIndex * itemHeight;
    firstScroll.current = setTimeout(() => list.current?.scrollToOffset({ offset, animated: true }), FIRST_SCROLL_MS);
  }, [height, length, itemHeight, defaultIndex]);
  useEffect(() => () => clearTimeout(firstScroll.current), []);

  return (
    <View
      style={[styles.container, containerStyle]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <RowList
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        {...others}
        ref={(handle) => {
          list.current = handle;
          handOver(flatListRef, handle);
          handOver(ref, handle);
        }}
        data={rows}
        itemHeight={itemHeight}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullRefresh {...pull} />}
        onDrag={(unseen) => {
          isDragged.current = true;
          askedAt.current = undefined;
          // The end is reported once only, perhaps before anybody has touched the list.
          if (unseen < 1 && endOf.current === length) askForMore();
        }}
        onEndReached={() => {
          endOf.current = length;
          askForMore();
        }}
        header={<View>{children}</View>}
        footer={length > 0 ? <Footer isLastPage={isLastPage} onRetry={onRetry} /> : null}
      />
    </View>
  );
}

export const ListView = memo(PlainListView) as typeof PlainListView;

/** Tells whether more rows will follow. */
const Footer = memo(({ isLastPage, onRetry }: Pick<ListViewProps<unknown>, 'isLastPage' | 'onRetry'>) => {
  const { t } = useI18nFormat();
  if (onRetry) {
    return (
      <View style={styles.footer}>
        <LoadProblem onRetry={onRetry} />
      </View>
    );
  }
  return (
    <View style={styles.footer}>
      {!isLastPage && <ActivityIndicator size="small" color={appTheme.labelColor} aria-hidden />}
      <Text style={styles.footerText}>{t(isLastPage ? 'base.bottom' : 'base.loading')}</Text>
    </View>
  );
});

const styles = myStyleSheet.create({
  container: { flex: 1 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 12 },
  footerText: { marginLeft: 8, fontSize: appTheme.sFontSize, color: appTheme.labelColor },
});
