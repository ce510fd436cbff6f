import { safelyOpenUrlInAppBrowser } from '~/app/login/safelyOpenUrlInAppBrowser';

const openUrl = (url: string) => {
  void safelyOpenUrlInAppBrowser(url);
};

export const useSafelyOpenUrlInAppBrowser = () => ({ openUrl });
