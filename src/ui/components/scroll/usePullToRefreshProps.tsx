import { PlatformRefreshControl } from '~/platform/refreshControl/PlatformRefreshControl';
import type { PlatformRefreshControlProps } from '~/platform/refreshControl/types';

/** For a list inside a `PullRefreshContainer`, which draws the spinner. */
export const usePullToRefreshProps = (
  onRefresh: () => void,
  refreshing: boolean,
  controlProps?: Partial<PlatformRefreshControlProps>,
) => ({
  refreshControl: (
    <PlatformRefreshControl
      refreshing={refreshing}
      onRefresh={onRefresh}
      tintColor="transparent"
      {...controlProps}
    />
  ),
});
