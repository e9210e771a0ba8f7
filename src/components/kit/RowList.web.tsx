import { type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { ListRow } from './ListRow';
import type { RowListProps } from './RowList.types';
import { useListDrag } from './useListDrag';

/** How far above and below the visible part rows are kept ready, in pixels. */
const MARGIN = 600;
/** Taken for all rows until the first ones are measured. */
const USUAL_HEIGHT = 80;
/** The toolkit's columns would measure all rows again whenever one comes or goes. */
const blocks = { display: 'block' } as unknown as ViewStyle;
/** Around the list the keyboard's ring would be cut off. */
const ring: ViewStyle = { outlineOffset: -3 };

/** Only the rows around the visible ones exist; browsers scroll this much lighter than the toolkit's own list. */
export function RowList<Row>({
  ref,
  header,
  footer,
  ListEmptyComponent,
  data,
  renderItem,
  keyExtractor,
  itemHeight,
  onDrag,
  onEndReached,
  style,
  ...others
}: RowListProps<Row>) {
  const view = useRef<ScrollView>(null);
  useListDrag(view, onDrag);

  useImperativeHandle(ref, () => ({
    getScrollableNode: () => view.current?.getScrollableNode(),
    scrollToOffset: ({ offset, animated }) => view.current?.scrollTo({ y: offset, animated: animated ?? true }),
  }));

  return (
    <ScrollView tabIndex={0} {...others} ref={view} style={[ring, style]}>
      {header}
      {data.length > 0 ? (
        <Rows view={view} {...{ data, renderItem, keyExtractor, itemHeight, onEndReached }} />
      ) : (
        ListEmptyComponent
      )}
      {footer}
    </ScrollView>
  );
}

type RowsProps<Row> = Pick<RowListProps<Row>, 'data' | 'renderItem' | 'keyExtractor' | 'itemHeight' | 'onEndReached'>;

function Rows<Row>({
  view,
  data,
  renderItem,
  keyExtractor = (_, index) => String(index),
  itemHeight,
  onEndReached,
}: RowsProps<Row> & { view: RefObject<ScrollView | null> }) {
  const frame = useRef<View>(null);
  const measured = useRef({ heights: [] as number[], sum: 0, count: 0 });
  const [range, setRange] = useState({ first: 0, last: 20 });
  const first = Math.min(range.first, data.length);
  const last = Math.min(range.last, data.length);

  const measure = (index: number, height: number) => {
    const { heights } = measured.current;
    if (heights[index] === undefined) measured.current.count++;
    measured.current.sum += height - (heights[index] ?? 0);
    heights[index] = height;
  };
  const heightOf = (index: number) => {
    const { heights, sum, count } = measured.current;
    return itemHeight ?? heights[index] ?? (count ? sum / count : USUAL_HEIGHT);
  };
  const heightBetween = (from: number, to: number) => {
    if (itemHeight) return itemHeight * (to - from);
    let height = 0;
    for (let i = from; i < to; i++) height += heightOf(i);
    return height;
  };
  const rowAt = (offset: number) => {
    if (itemHeight) return Math.floor(offset / itemHeight);
    let index = 0;
    for (let rest = offset; rest >= heightOf(index) && index < data.length; index++) rest -= heightOf(index);
    return index;
  };

  const update = useEffectEvent(() => {
    const rows = frame.current as unknown as HTMLElement | null;
    const element = view.current?.getScrollableNode() as HTMLElement | undefined;
    // The browser may still tell of a size or a movement when the last row has gone.
    if (!rows || !element) return;
    const { scrollTop, clientHeight, scrollHeight } = element;
    // Beneath another page nothing has a height, and the rows keep the ones they had.
    if (!clientHeight) return;
    if (!itemHeight) {
      for (let i = first; i < last; i++) measure(i, (rows.children[i - first] as HTMLElement).offsetHeight);
    }
    const top = scrollTop - rows.offsetTop;
    const next = {
      first: Math.max(0, rowAt(top - MARGIN)),
      last: Math.min(data.length, rowAt(top + clientHeight + MARGIN) + 1),
    };
    if (next.first !== first || next.last !== last) {
      const focused = first + [...rows.children].findIndex((row) => row.contains(document.activeElement));
      // With its row the focus would be lost, and the keys would scroll the list no more.
      if (focused >= first && (focused < next.first || focused >= next.last)) element.focus({ preventScroll: true });
      setRange(next);
    }
    if (scrollHeight - scrollTop - clientHeight < clientHeight * 0.01) onEndReached();
  });

  useEffect(() => {
    const element = view.current?.getScrollableNode() as HTMLElement;
    // New rows, or rows of other heights than thought, change the size of the frame.
    const resized = new ResizeObserver(() => update());
    resized.observe(element);
    resized.observe(frame.current as unknown as HTMLElement, { box: 'border-box' });
    element.addEventListener('scroll', update, { passive: true });
    return () => {
      resized.disconnect();
      element.removeEventListener('scroll', update);
    };
  }, [view]);

  return (
    <View
      ref={frame}
      style={[blocks, { paddingTop: heightBetween(0, first), paddingBottom: heightBetween(last, data.length) }]}
    >
      {data.slice(first, last).map((item, i) => (
        <ListRow key={keyExtractor(item, first + i)} item={item} index={first + i} renderItem={renderItem} />
      ))}
    </View>
  );
}
