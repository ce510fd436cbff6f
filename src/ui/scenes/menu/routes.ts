import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { payloadTitleOptions } from '~/ui/components/headers/payloadTitleOptions';

export const menuRoutes: SceneRoutes = {
  [SceneType.MENU]: { load: () => import('./menu-scene/MenuScene').then((m) => m.MenuScene) },
  [SceneType.EXTERNAL_CONTENT_MENU_LIST]: {
    load: () =>
      import('./link-lists/ExternalContentMenuListScene').then(
        (m) => m.ExternalContentMenuListScene,
      ),
    options: payloadTitleOptions,
  },
  [SceneType.EFAKTURA_MENU]: {
    load: () => import('./link-lists/EFakturaMenuScene').then((m) => m.EFakturaMenuScene),
  },
  [SceneType.SERVICES]: {
    load: () => import('./services/ServicesScene').then((m) => m.ServicesScene),
  },
  [SceneType.THIRD_PARTY_WEB_VIEW]: {
    load: () =>
      import('./single-sign-on/ThirdPartyWebViewScene').then((m) => m.ThirdPartyWebViewScene),
  },
  [SceneType.CURRENCY_CONVERTER]: {
    load: () =>
      import('./currency-converter/CurrencyConverterScene').then((m) => m.CurrencyConverterScene),
  },
  [SceneType.SELECT_CURRENCY]: {
    load: () =>
      import('./currency-converter/select-currency/SelectCurrencyScene').then(
        (m) => m.SelectCurrencyScene,
      ),
  },
  [SceneType.TOTAL_ENGAGEMENT]: {
    load: () => import('./total-engagement/TotalEngagement').then((m) => m.TotalEngagement),
  },
  [SceneType.TOTAL_ENGAGEMENT_DATA]: {
    load: () => import('./total-engagement/TotalEngagementData').then((m) => m.TotalEngagementData),
  },
};
