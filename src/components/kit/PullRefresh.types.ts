export interface PullRefreshProps {
  /** Shows the turning sign. */
  refreshing: boolean;
  onRefresh?: () => void;
}
