import type { ComponentProps, ReactNode } from 'react';
import type { PagedList } from '@/core/fetch/usePagedList';
import { ListView } from '../kit/ListView';
import { StateView } from './StateView';

interface PagedViewProps<Row>
  extends Pick<
    ComponentProps<typeof ListView<Row>>,
    | 'renderItem'
    | 'itemHeight'
    | 'contentContainerStyle'
    | 'children'
    | 'flatListRef'
    | 'onScroll'
    | 'scrollEventThrottle'
  > {
  of: Omit<PagedList<Row, unknown>, 'more' | 'renew' | 'change'>;
  /** In place of the picture that tells of no data. */
  empty?: ReactNode;
}

/** The rows of a paged list in all its states: a pull renews them, its end brings the next page. */
export function PagedView<Row>({ of: list, empty, contentContainerStyle, ...others }: PagedViewProps<Row>) {
  const { value, idOf, hasFailed, isLastPage, loadMore, reload } = list;
  return (
    <ListView
      {...others}
      data={value}
      keyExtractor={idOf}
      onRefresh={reload}
      onEndReached={loadMore}
      isLastPage={isLastPage}
      onRetry={hasFailed ? (isLastPage ? reload : loadMore) : undefined}
      contentContainerStyle={[{ flexGrow: 1 }, contentContainerStyle]}
      ListEmptyComponent={
        <StateView of={list} empty={empty}>
          {() => null}
        </StateView>
      }
    />
  );
}
