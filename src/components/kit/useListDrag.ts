import type { UseListDrag } from './useListDrag.types';

export const useListDrag: UseListDrag = (_list, onDrag) => ({
  onScrollBeginDrag: ({ nativeEvent: { contentSize, contentOffset, layoutMeasurement } }) =>
    onDrag(contentSize.height - contentOffset.y - layoutMeasurement.height),
});
