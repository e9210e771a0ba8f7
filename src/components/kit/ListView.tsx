import { memo, type ReactNode, type Ref, useEffect, useMemo, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  Platform,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { RowList } from './RowList.web';
import { PullRefresh } from './PullRefresh';
import { useListDrag } from './useListDrag';

interface ListViewProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'onEndReached' | 'onRefresh' | 'refreshing'> {
  data: readonly Row[] | null | undefined;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Asks for the next page: once in a drag that reaches the end. */
  onEndReached?: () => void;
  isLastPage?: boolean;
  /** Stands above the first row and scrolls with the rows. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Height of every row; spares the list measuring them. */
  itemHeight?: number;
  /** The row to scroll to once, after the list has appeared. Needs `itemHeight`. */
  defaultIndex?: number;
  flatListRef?: Ref<FlatList<Row>>;
  ref?: Ref<FlatList<Row>>;
}

/** The first scroll waits until the page has settled. */
const FIRST_SCROLL_MS = 500;

function handOver<Value>(ref: Ref<Value> | undefined, value: Value | null): void {
  if (typeof ref === 'function') ref(value);
  else if (ref) ref.current = value;
}

/** A list whose page loads its rows page by page. */
function ListView<Row>({
  data,
  renderItem,
  refreshing = false,
  onRefresh,
  onEndReached,
  isLastPage = true,
  children,
  containerStyle,
  itemHeight,
  defaultIndex,
  flatListRef,
  ref,
  ...others
}: ListViewProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  const length = data?.length ?? 0;

  const isDragged = useRef(false);
  /** How many rows there were when the list last reported its end. */
  const endOf = useRef(0);

  const askForMore = () => {
    if (!isDragged.current) return;
    isDragged.current = false;
    onEndReached?.();
  };
  const drag = useListDrag(list, (unseen) => {
    isDragged.current = true;
    // The list reports its end once only; it may have done so before anybody touched it.
    if (unseen < 1 && endOf.current === length) askForMore();
  });

  const [height, setHeight] = useState(0);
  const hasScrolled = useRef(false);
  const firstScroll = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (hasScrolled.current || !height || !length || !itemHeight || !defaultIndex) return;
    if (defaultIndex <= height / itemHeight) return;
    hasScrolled.current = true;
    firstScroll.current = setTimeout(
      () => list.current?.scrollToOffset({ offset: defaultIndex * itemHeight, animated: true }),
      FIRST_SCROLL_MS,
    );
  }, [height, length, itemHeight, defaultIndex]);
  useEffect(() => () => clearTimeout(firstScroll.current), []);

  const footer = useMemo(() => (length ? <Footer isLastPage={isLastPage} /> : null), [length, isLastPage]);

  return (
    <View style={[styles.container, containerStyle]}>
      <RowList
        // On iOS an empty list that gets rows keeps the place of its refresh sign unless it is made anew.
        key={Platform.OS === 'ios' ? String(length > 0) : undefined}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        {...others}
        {...drag}
        ref={(handle) => {
          list.current = handle;
          handOver(flatListRef, handle);
          handOver(ref, handle);
        }}
        data={data}
        renderItem={renderItem} itemHeight={itemHeight}
        windowSize={5}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={10}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullRefresh refreshing={refreshing} onRefresh={onRefresh} />}
        initialNumToRender={20}
        onEndReachedThreshold={0.01}
        onEndReached={() => {
          endOf.current = length;
          askForMore();
        }}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        ListHeaderComponent={children ? <View>{children}</View> : null}
        ListFooterComponent={footer}
        getItemLayout={
          itemHeight ? (_, index) => ({ length: itemHeight, offset: itemHeight * index, index }) : undefined
        }
      />
    </View>
  );
}

export default memo(ListView) as typeof ListView;

const Row = memo(({ renderItem, ...info }: any) => renderItem(info));

/** Tells whether more rows will follow. */
function Footer({ isLastPage }: { isLastPage: boolean }) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.footer}>
      {!isLastPage && <ActivityIndicator size="small" color={appTheme.labelColor} />}
      <Text style={styles.footerText}>{t(isLastPage ? 'base.bottom' : 'base.loading')}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  container: { flex: 1 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 12 },
  footerText: { marginLeft: 8, fontSize: appTheme.sFontSize, color: appTheme.labelColor },
});
