import NetInfo from '@react-native-community/netinfo';
import type { NetworkState } from './types';

export const networkState: NetworkState = {
  // Unknown is not offline: the request itself then tells.
  isConnected: async () => (await NetInfo.fetch()).isConnected !== false,
};
