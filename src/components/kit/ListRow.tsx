import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import type { RowListProps } from './RowList.types';

interface ListRowProps<Row> extends Pick<RowListProps<Row>, 'renderItem'> {
  item: Row;
  index: number;
}

/** A row that is not drawn again while others come and go. */
export const ListRow = memo(function ListRow<Row>({ item, index, renderItem }: ListRowProps<Row>) {
  return <View>{renderItem({ item, index })}</View>;
}) as <Row>(props: ListRowProps<Row>) => ReactNode;
