import NetInfo from '@react-native-community/netinfo';
import type { NetworkState } from './types';

// On iPhones it would ask a search engine every minute whether the internet answers.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const networkState: NetworkState = {
  // Unknown is not offline: the request itself then tells.
  isConnected: async () => (await NetInfo.fetch()).isConnected !== false,
};
