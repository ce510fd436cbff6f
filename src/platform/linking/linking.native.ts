import { Linking as NativeLinking } from 'react-native';
import { isSafeAppUrl } from './isSafeExternalUrl';
import type { Linking } from './types';

export const linking: Linking = {
  async openUrl(url) {
    if (!isSafeAppUrl(url)) {
      throw new Error('Refused to open an unsafe address');
    }
    await NativeLinking.openURL(url);
  },
  getInitialUrl: async () => (await NativeLinking.getInitialURL()) ?? null,
  subscribe(onUrl) {
    const subscription = NativeLinking.addEventListener('url', ({ url }) => onUrl(url));
    return () => subscription.remove();
  },
  hasSettings: true,
  openSettings: () => NativeLinking.openSettings(),
};
