import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { PagedView } from '@/components/state/PagedView';
import type { Fetched } from '@/core/fetch/useFetched';
import type { PagedList } from '@/core/fetch/usePagedList';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { useBackToTop } from './useBackToTop';

interface ListV1Props<Row> {
  /** All rows at once, or page by page. */
  list: Fetched<readonly Row[]> & Partial<Pick<PagedList<Row>, 'isLastPage' | 'loadMore'>>;
  keyOf: (row: Row) => string | number;
  /** Draws a row. */
  children: (row: Row) => ReactNode;
  /** Stands above the first row and scrolls with the rows. */
  header?: ReactElement;
  /** An `AddButton`. */
  button?: ReactNode;
}

const nothing = () => {};

/** Rows from the server on a legacy page in all their states: a pull asks again, the end for more. */
export function ListV1<Row>({ list, keyOf, children, header, button }: ListV1Props<Row>) {
  const backToTop = useBackToTop();
  return (
    <>
      <PagedView
        of={{ isLastPage: true, loadMore: nothing, ...list, idOf: (row) => String(keyOf(row)) }}
        renderItem={({ item }) => <View style={styles.row}>{children(item)}</View>}
        contentContainerStyle={[styles.content, !!button && styles.aboveButton]}
        {...backToTop.scrolling}
      >
        {header}
      </PagedView>
      {backToTop.button}
      {button}
    </>
  );
}

const styles = myStyleSheet.create({
  content: { padding: themeV1.contentPadding },
  // The last row can be scrolled out from under it.
  aboveButton: { paddingBottom: 96 },
  row: { paddingBottom: 12 },
});
