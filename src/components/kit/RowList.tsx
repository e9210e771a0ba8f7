import type { Ref } from 'react';
import { FlatList, Platform } from 'react-native';
import type { RowListProps } from './RowList.types';

/** A scrolling list of any length. */
export function RowList<Row>({ ref, header, footer, itemHeight, ...others }: RowListProps<Row>) {
  return (
    <FlatList
      {...others}
      ref={ref as Ref<FlatList<Row>>}
      // On iOS a list that gets its first rows would keep the place of its refresh sign.
      key={Platform.OS === 'ios' ? String(others.data.length > 0) : undefined}
      initialNumToRender={20}
      onEndReachedThreshold={0.01}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      getItemLayout={itemHeight ? (_, index) => ({ length: itemHeight, offset: itemHeight * index, index }) : undefined}
    />
  );
}
