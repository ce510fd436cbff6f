import type { SegmentType } from '~/api/types/SegmentType';
import type { ThirdPartyAppLink } from '~/base/helpers/openThirdPartyApp';
import { SceneType } from '~/content/dataContext/SceneType';
import type { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';

export const MenuType = {
  /** A screen of the app, or a partner. */
  TARN: 'tarn',
  /** A web page, or a list of them. */
  EXTERNAL: 'external',
  IN_APP_LINK: 'inAppLink',
} as const;
export type MenuType = (typeof MenuType)[keyof typeof MenuType];

/** The bank's content names screens as the navigators do. */
export const TarnMenuItemType = {
  PAYMENT_AGREEMENTS_OVERVIEW: SceneType.PAYMENT_OVERVIEW,
  PAYMENT_CARDS_OVERVIEW: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
  USER_SETTINGS: SceneType.USER_SETTINGS,
  USER_PROFILE: SceneType.USER_PROFILE,
  ARCHIVE: SceneType.DOCUMENT_ARCHIVE,
  PRODUCTS_AND_SERVICES: SceneType.SERVICES,
  TOTALENGAGEMENT: SceneType.TOTAL_ENGAGEMENT,
  EFAKTURA: SceneType.EFAKTURA_MENU,
} as const;
export type TarnMenuItemType = (typeof TarnMenuItemType)[keyof typeof TarnMenuItemType];

/** Partners that are reached through an app of their own. */
export const ThirdPartyAppIntegration = {
  E_BOKS: 'EBoks',
  VELTO_INVEST: 'VeltoInvest',
} as const;
export type ThirdPartyAppIntegration =
  (typeof ThirdPartyAppIntegration)[keyof typeof ThirdPartyAppIntegration];

/** Partners whose web site takes over the customer's login. */
export const ThirdPartyWebIntegration = { PENSIONS_INFO: 'PensionsInfo' } as const;
export type ThirdPartyWebIntegration =
  (typeof ThirdPartyWebIntegration)[keyof typeof ThirdPartyWebIntegration];

/** One entry of the menu, as the bank's content describes it: what it leaves empty may be null. */
export type MenuItemConfig = {
  readonly title?: string;
  readonly type?: MenuType;
  readonly tarnMenuType?: TarnMenuItemType | ThirdPartyAppIntegration | ThirdPartyWebIntegration;
  /** Only these customers see the entry. */
  readonly segment?: SegmentType;
  readonly url?: string | null;
  readonly contentType?: WebviewContentType | null;
  /** The entry opens a list of these. */
  readonly items?: readonly MenuItemConfig[] | null;
  /** The place in the app that an "inAppLink" leads to. */
  readonly path?: string | null;
  readonly ios?: ThirdPartyAppLink;
  readonly android?: ThirdPartyAppLink;
};

export const isExternalMenu = (
  item: MenuItemConfig,
): item is MenuItemConfig & { items: readonly MenuItemConfig[] } => Boolean(item.items);
