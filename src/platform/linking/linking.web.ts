import { readBuildEnvironment } from '~/platform/buildEnvironment/readBuildEnvironment';
import { isSafeExternalUrl } from './isSafeExternalUrl';
import type { Linking } from './types';

const listeners = new Set<(url: string) => void>();

const { URL_SCHEME } = readBuildEnvironment();

// A browser cannot tell whether an app is there, so it opens only what it can open itself.
const browserSchemes = ['mailto', 'tel'];

const isOwnLink = (url: string) => Boolean(URL_SCHEME) && url.startsWith(`${URL_SCHEME}://`);

export const linking: Linking = {
  async openUrl(url) {
    if (isOwnLink(url)) {
      // No other app brings the link back, so it goes straight to the listeners.
      for (const onUrl of listeners) {
        onUrl(url);
      }
    } else if (isSafeExternalUrl(url)) {
      window.open(url, '_blank', 'noopener,noreferrer');
    } else if (isSafeExternalUrl(url, browserSchemes)) {
      window.location.href = url;
    } else {
      throw new Error('Unable to open the address in a browser');
    }
  },
  // The page's own address is no link to a place in the app.
  getInitialUrl: async () => null,
  subscribe(onUrl) {
    listeners.add(onUrl);
    return () => listeners.delete(onUrl);
  },
  hasSettings: false,
  openSettings: async () => {
    throw new Error('A browser has no settings page for the app');
  },
};
