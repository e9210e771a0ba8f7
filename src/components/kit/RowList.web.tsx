import { memo, type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { RowListProps } from './RowList.types';

/** In pixels above and below what is seen: how far rows are kept ready. */
const MARGIN = 800;
/** Further rows made in one frame while none of them is in sight. */
const ROWS_A_FRAME = 2;
/** Taken for rows not yet measured. */
const USUAL_HEIGHT = 80;

/** Only the rows around the visible ones exist. Browsers scroll this much lighter than the toolkit's own list. */
export function RowList<Row>({
  ref,
  data,
  renderItem,
  keyExtractor = (_, index) => String(index),
  itemHeight,
  onEndReached,
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  ...others
}: RowListProps<Row>) {
  const view = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const heights = useRef<number[]>([]);
  const [range, setRange] = useState({ first: 0, last: 20 });
  const first = Math.min(range.first, data.length);
  const last = Math.min(range.last, data.length);

  const node = () => view.current?.getScrollableNode() as HTMLElement;
  const heightOf = (index: number) => itemHeight ?? heights.current[index] ?? USUAL_HEIGHT;
  const heightBetween = (from: number, to: number) => {
    if (itemHeight) return itemHeight * (to - from);
    let height = 0;
    for (let i = from; i < to; i++) height += heightOf(i);
    return height;
  };
  const rowAt = (offset: number) => {
    if (itemHeight) return Math.min(Math.max(0, Math.floor(offset / itemHeight)), data.length);
    let index = 0;
    for (let rest = offset; index < data.length && rest >= heightOf(index); index++) rest -= heightOf(index);
    return index;
  };

  const update = useEffectEvent(() => {
    const rows = frame.current as unknown as HTMLElement;
    const { scrollTop, clientHeight, scrollHeight } = node();
    if (!itemHeight) {
      for (let i = first; i < last; i++) heights.current[i] = (rows.children[i - first] as HTMLElement).offsetHeight;
    }
    const top = scrollTop - rows.offsetTop;
    const seen = { first: rowAt(top), last: rowAt(top + clientHeight) + 1 };
    const wanted = { first: rowAt(top - MARGIN), last: rowAt(top + clientHeight + MARGIN) + 1 };
    const next = {
      first: Math.max(wanted.first, Math.min(seen.first, Math.max(first, wanted.first) - ROWS_A_FRAME)),
      last: Math.min(wanted.last, data.length, Math.max(seen.last, Math.min(last, wanted.last) + ROWS_A_FRAME)),
    };
    if (next.first !== first || next.last !== last) setRange(next);
    if (last === data.length && scrollHeight - scrollTop - clientHeight < clientHeight * 0.01) onEndReached();
  });

  useEffect(() => {
    const element = node();
    const resized = new ResizeObserver(() => update());
    resized.observe(element);
    element.addEventListener('scroll', update, { passive: true });
    return () => {
      resized.disconnect();
      element.removeEventListener('scroll', update);
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: goes on until all rows are there
  useEffect(() => {
    const request = requestAnimationFrame(() => update());
    return () => cancelAnimationFrame(request);
  }, [range, data]);

  const scrollTo = (top: number, animated = true) => node().scrollTo({ top, behavior: animated ? 'smooth' : 'instant' });
  useImperativeHandle(ref, () => ({
    getScrollableNode: node,
    scrollToOffset: ({ offset, animated }) => scrollTo(offset, animated ?? true),
    scrollToIndex: ({ index, animated }) => scrollTo(heightBetween(0, index), animated ?? true),
  }));

  return (
    <ScrollView {...others} ref={view}>
      {ListHeaderComponent}
      {data.length === 0 && ListEmptyComponent}
      <View
        ref={frame}
        style={{ paddingTop: heightBetween(0, first), paddingBottom: heightBetween(last, data.length) }}
      >
        {data.slice(first, last).map((item, i) => (
          <RowOf key={keyExtractor(item, first + i)} item={item} index={first + i} renderItem={renderItem} />
        ))}
      </View>
      {ListFooterComponent}
    </ScrollView>
  );
}

interface RowOfProps<Row> {
  item: Row;
  index: number;
  renderItem: (info: { item: Row; index: number }) => ReactNode;
}

const RowOf = memo(function RowOf({ item, index, renderItem }: RowOfProps<never>) {
  return <View>{renderItem({ item, index })}</View>;
}) as <Row>(props: RowOfProps<Row>) => ReactNode;
