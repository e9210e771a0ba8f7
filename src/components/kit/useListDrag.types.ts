import type { RefObject } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { RowListHandle } from './RowList.types';

/**
 * Reports each time the user begins to move a list, with the length of the content still unseen below.
 * Gives the properties that the list needs for it.
 */
export type UseListDrag = (
  list: RefObject<Pick<RowListHandle, 'getScrollableNode'> | null>,
  onDrag: (unseen: number) => void,
) => Pick<ScrollViewProps, 'onScrollBeginDrag'>;
