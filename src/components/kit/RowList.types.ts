import type { ReactElement, Ref } from 'react';
import type { FlatList, ScrollViewProps } from 'react-native';

export type RowListHandle = Pick<FlatList, 'getScrollableNode' | 'scrollToOffset'>;

export interface RowListProps<Row> extends Omit<ScrollViewProps, 'children'> {
  ref?: Ref<RowListHandle>;
  data: readonly Row[];
  renderItem: (info: { item: Row; index: number }) => ReactElement | null;
  keyExtractor?: (row: Row, index: number) => string;
  /** Height of every row; spares the list measuring them. */
  itemHeight?: number;
  /** The user begins to move the list, with so much content unseen below. */
  onDrag: (unseen: number) => void;
  /** Called when the end of the last row comes into sight. */
  onEndReached: () => void;
  /** Stands above the rows and scrolls with them. */
  header: ReactElement;
  footer: ReactElement | null;
  /** Stands in the place of the rows when there are none. */
  ListEmptyComponent?: ReactElement | null;
}
