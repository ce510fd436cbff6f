import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const termsRoutes: SceneRoutes = {
  [SceneType.BANK_TERMS]: {
    load: () => import('./bank-terms/BankTermsScene').then((m) => m.BankTermsScene),
  },
  [SceneType.LIST_CONSENTS]: {
    load: () => import('./consents/ListConsentsScene').then((m) => m.ListConsentsScene),
  },
  [SceneType.GIVE_CONSENT]: {
    load: () => import('./consents/ConsentScene').then((m) => m.ConsentScene),
  },
};
