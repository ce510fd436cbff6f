import { safelyOpenUrlInAppBrowser } from './safelyOpenUrlInAppBrowser';

const openUrl = (url: string) => {
  void safelyOpenUrlInAppBrowser(url);
};

export const useSafelyOpenUrlInAppBrowser = () => ({ openUrl });
