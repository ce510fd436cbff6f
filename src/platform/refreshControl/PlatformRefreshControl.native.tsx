import { RefreshControl, type RefreshControlProps } from 'react-native';

/** An iPhone's control can't be disabled, but it can do nothing. */
export const PlatformRefreshControl = ({ onRefresh, ...props }: RefreshControlProps) => (
  <RefreshControl {...props} onRefresh={props.enabled === false ? undefined : onRefresh} />
);
