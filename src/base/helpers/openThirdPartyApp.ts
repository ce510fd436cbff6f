import { linking } from '~/platform/linking/linking';
import { safelyOpenUrlInAppBrowser } from './safelyOpenUrlInAppBrowser';

export type ThirdPartyAppLink = {
  /** Opens the other app. */
  readonly redirectLink: string;
  /** A web page for customers who don't have that app. */
  readonly fallbackUrl: string;
};

/** Phones tell whether another app is there only for links that were named when this one was built. */
const openApp = (link: string) =>
  linking.openUrl(link).then(
    () => true,
    () => false,
  );

/** Hands the customer over to another app, or shows its page over this one. */
export const openThirdPartyApp = async ({ redirectLink, fallbackUrl }: ThirdPartyAppLink) => {
  if (!(await openApp(redirectLink))) {
    void safelyOpenUrlInAppBrowser(fallbackUrl);
  }
};
