import type { Ref } from 'react';
import { FlatList, Platform } from 'react-native';
import { ListRow } from './ListRow';
import type { RowListProps } from './RowList.types';

/** A scrolling list of any length. */
export function RowList<Row>({ ref, header, footer, itemHeight, renderItem, onDrag, ...others }: RowListProps<Row>) {
  return (
    <FlatList
      {...others}
      ref={ref as Ref<FlatList<Row>>}
      // On iOS a list that gets its first rows would keep the place of its refresh sign.
      key={Platform.OS === 'ios' ? String(others.data.length > 0) : undefined}
      renderItem={({ item, index }) => <ListRow item={item} index={index} renderItem={renderItem} />}
      onScrollBeginDrag={({ nativeEvent: { contentSize, contentOffset, layoutMeasurement } }) =>
        onDrag(contentSize.height - contentOffset.y - layoutMeasurement.height)
      }
      initialNumToRender={20}
      onEndReachedThreshold={0.01}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      getItemLayout={itemHeight ? (_, index) => ({ length: itemHeight, offset: itemHeight * index, index }) : undefined}
    />
  );
}
