import type { ReactElement, ReactNode, Ref } from 'react';
import type { FlatList, ScrollViewProps } from 'react-native';

export type RowListHandle = Pick<FlatList, 'getScrollableNode' | 'scrollToIndex' | 'scrollToOffset'>;

export interface RowListProps<Row> extends ScrollViewProps {
  ref?: Ref<RowListHandle>;
  data: readonly Row[];
  renderItem: (info: { item: Row; index: number }) => ReactNode;
  keyExtractor?: (row: Row, index: number) => string;
  /** Height of every row; spares the list measuring them. */
  itemHeight?: number;
  /** Called while the end of the last row is in sight. */
  onEndReached: () => void;
  ListHeaderComponent?: ReactElement | null;
  /** Stands in the place of the rows when there are none. */
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
}
