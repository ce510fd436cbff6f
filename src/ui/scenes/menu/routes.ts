import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { payloadTitleOptions } from '~/ui/components/headers/payloadTitleOptions';

export const menuRoutes: SceneRoutes = {
  [SceneType.MENU]: {
    shownAs: 'page',
    load: () => import('./menu-scene/MenuScene').then((m) => m.MenuScene),
  },
  [SceneType.EXTERNAL_CONTENT_MENU_LIST]: {
    shownAs: 'page',
    load: () =>
      import('./link-lists/ExternalContentMenuListScene').then(
        (m) => m.ExternalContentMenuListScene,
      ),
    options: payloadTitleOptions,
  },
  [SceneType.EFAKTURA_MENU]: {
    shownAs: 'page',
    load: () => import('./link-lists/EFakturaMenuScene').then((m) => m.EFakturaMenuScene),
  },
  [SceneType.SERVICES]: {
    shownAs: 'page',
    load: () => import('./services/ServicesScene').then((m) => m.ServicesScene),
  },
  [SceneType.THIRD_PARTY_WEB_VIEW]: {
    shownAs: 'overlay',
    load: () =>
      import('./single-sign-on/ThirdPartyWebViewScene').then((m) => m.ThirdPartyWebViewScene),
  },
  [SceneType.CURRENCY_CONVERTER]: {
    shownAs: 'overlay',
    load: () =>
      import('./currency-converter/CurrencyConverterScene').then((m) => m.CurrencyConverterScene),
  },
  [SceneType.SELECT_CURRENCY]: {
    shownAs: 'sheet',
    load: () =>
      import('./currency-converter/select-currency/SelectCurrencyScene').then(
        (m) => m.SelectCurrencyScene,
      ),
  },
  [SceneType.TOTAL_ENGAGEMENT]: {
    shownAs: 'page',
    load: () => import('./total-engagement/TotalEngagement').then((m) => m.TotalEngagement),
  },
  [SceneType.TOTAL_ENGAGEMENT_DATA]: {
    shownAs: 'page',
    load: () => import('./total-engagement/TotalEngagementData').then((m) => m.TotalEngagementData),
  },
};
