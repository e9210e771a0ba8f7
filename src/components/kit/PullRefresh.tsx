import { RefreshControl } from 'react-native';
import { useAccent } from './accent';
import type { PullRefreshProps } from './PullRefresh.types';

/** The `refreshControl` of scroll views and lists. */
export function PullRefresh(props: PullRefreshProps) {
  const { buttonColor } = useAccent();
  // The scroll view adds properties of its own.
  return <RefreshControl tintColor={buttonColor} colors={[buttonColor]} {...props} />;
}
