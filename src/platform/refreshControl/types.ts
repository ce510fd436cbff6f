import type { RefreshControlProps } from 'react-native';

/** For the `refreshControl` of a list, whose offset is below 0 while it is pulled. */
export type PlatformRefreshControlProps = Omit<RefreshControlProps, 'children' | 'style'>;
