import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';

type StoreLinks = { appStoreLink: string; playStoreLink: string };

const storeSchemes = ['itms-apps', 'itms-appss', 'market'];

/** The links come from outside, so one that is no store's or web address is not opened. */
export const getStoreLink = (
  { appStoreLink, playStoreLink }: StoreLinks,
  isAndroid: boolean,
): string | undefined => {
  const link = isAndroid ? playStoreLink : appStoreLink;
  return isSafeExternalUrl(link, storeSchemes) ? link : undefined;
};
