import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import type { AuthBrowser, AuthBrowserResult } from './types';

/** Where `public/auth-return.html` tells the address that it was opened at. */
const RETURN_CHANNEL = 'tarn-auth-return';
const CLOSED_CHECK_INTERVAL = 500;

let popup: Window | null = null;

const assertSafe = (url: string) => {
  if (!isSafeExternalUrl(url)) {
    throw new Error('Refused to open an unsafe address');
  }
};

const getReturnPage = () => new URL('/auth-return.html', window.location.href).href;

/**
 * A browser opens no app schemes, so the provider gets the return page in place of the app's own
 * address, and the caller gets its address back.
 */
const withReturnPage = (url: string, returnUrl: string, returnPage: string) =>
  url.replaceAll(encodeURIComponent(returnUrl), encodeURIComponent(returnPage));

const fromReturnPage = (url: string, returnUrl: string, returnPage: string) =>
  url.startsWith(returnPage) ? returnUrl + url.slice(returnPage.length) : undefined;

const waitForReturn = (opened: Window, returnUrl: string, returnPage: string) =>
  new Promise<AuthBrowserResult>((resolve) => {
    const channel = new BroadcastChannel(RETURN_CHANNEL);
    const end = (result: AuthBrowserResult) => {
      channel.close();
      clearInterval(closedCheck);
      resolve(result);
    };
    channel.onmessage = ({ data }) => {
      const url = fromReturnPage(String(data), returnUrl, returnPage);
      if (url !== undefined) {
        end({ type: 'success', url });
      }
    };
    // A provider's page may cut the tie to its opener; the window then counts as closed while it
    // still has the focus.
    const closedCheck = setInterval(() => {
      if (opened.closed && document.hasFocus()) {
        end({ type: 'cancel' });
      }
    }, CLOSED_CHECK_INTERVAL);
  });

export const authBrowser: AuthBrowser = {
  isAvailable: async () => true,
  isBrowserPackageAvailable: async () => false,
  async openAuth(url, returnUrl) {
    assertSafe(url);
    const returnPage = getReturnPage();
    const address = withReturnPage(url, returnUrl, returnPage);
    popup = window.open(address, 'tarn-auth', 'popup,width=480,height=760');
    if (!popup) {
      throw new Error('The browser blocked the window');
    }
    return waitForReturn(popup, returnUrl, returnPage);
  },
  async open(address) {
    if (typeof address === 'string') {
      assertSafe(address);
      window.open(address, '_blank', 'noopener,noreferrer');
      return;
    }
    const opened = window.open('', '_blank');
    try {
      const url = await address;
      assertSafe(url);
      if (!opened) {
        throw new Error('The browser blocked the window');
      }
      opened.opener = null;
      opened.location.replace(url);
    } catch (error) {
      opened?.close();
      throw error;
    }
  },
  close() {
    popup?.close();
    popup = null;
  },
};
