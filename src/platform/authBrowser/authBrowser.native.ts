import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import type { AuthBrowser } from './types';

const assertSafe = (url: string) => {
  if (!isSafeExternalUrl(url)) {
    throw new Error('Refused to open an unsafe address');
  }
};

const getBrowserPackages = async () =>
  Platform.OS === 'android'
    ? (await WebBrowser.getCustomTabsSupportingBrowsersAsync()).browserPackages
    : [];

export const authBrowser: AuthBrowser = {
  isAvailable: async () => Platform.OS !== 'android' || (await getBrowserPackages()).length > 0,
  isBrowserPackageAvailable: async (browserPackage) =>
    (await getBrowserPackages()).includes(browserPackage),
  async openAuth(url, returnUrl, { browserPackage } = {}) {
    assertSafe(url);
    const result = await WebBrowser.openAuthSessionAsync(url, returnUrl, {
      browserPackage,
      preferEphemeralSession: true,
      showTitle: true,
      enableBarCollapsing: false,
      enableDefaultShareMenuItem: false,
      showInRecents: true,
    });
    if (result.type === 'success') {
      return { type: 'success', url: result.url };
    }
    if (result.type === 'locked') {
      throw new Error('The browser is already open');
    }
    return { type: result.type === 'dismiss' ? 'dismiss' : 'cancel' };
  },
  async open(address) {
    const url = await address;
    assertSafe(url);
    await WebBrowser.openBrowserAsync(url);
  },
  close() {
    if (Platform.OS !== 'ios') {
      return;
    }
    WebBrowser.dismissAuthSession();
    WebBrowser.dismissBrowser().catch(() => undefined);
  },
};
