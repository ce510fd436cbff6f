import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const termsRoutes: SceneRoutes = {
  [SceneType.BANK_TERMS]: {
    shownAs: 'page',
    load: () => import('./bank-terms/BankTermsScene').then((m) => m.BankTermsScene),
  },
  [SceneType.LIST_CONSENTS]: {
    shownAs: 'page',
    load: () => import('./consents/ListConsentsScene').then((m) => m.ListConsentsScene),
  },
  [SceneType.GIVE_CONSENT]: {
    shownAs: 'sheet',
    load: () => import('./consents/ConsentScene').then((m) => m.ConsentScene),
  },
};
