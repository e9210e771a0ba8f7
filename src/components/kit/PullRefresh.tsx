import { RefreshControl } from 'react-native';
import appTheme from '@/theme/appTheme';
import type { PullRefreshProps } from './PullRefresh.types';

/** The `refreshControl` of scroll views and lists. */
export function PullRefresh(props: PullRefreshProps) {
  // The scroll view adds properties of its own.
  return <RefreshControl tintColor={appTheme.buttonColor} colors={[appTheme.buttonColor]} {...props} />;
}
