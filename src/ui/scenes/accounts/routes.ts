import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { accountTransactionsSceneOptions } from './account/accountTransactionsSceneOptions';

export const accountsRoutes: SceneRoutes = {
  [SceneType.ACCOUNT]: {
    load: () => import('./account/AccountScene').then((m) => m.AccountScene),
    options: accountTransactionsSceneOptions,
  },
  [SceneType.ACCOUNT_DETAILS]: {
    load: () => import('./account-details/AccountDetailsScene').then((m) => m.AccountDetailsScene),
  },
  [SceneType.ACCOUNT_DETAILS_EDIT_NAME]: {
    load: () =>
      import('./account-name/AccountDetailsEditNameScene').then(
        (m) => m.AccountDetailsEditNameScene,
      ),
  },
  [SceneType.OVERDRAFT_AGREEMENT_LIST]: {
    load: () =>
      import('./overdraft/agreement-list/OverdraftAgreementListScene').then(
        (m) => m.OverdraftAgreementListScene,
      ),
  },
  [SceneType.OVERDRAFT_AGREEMENT]: {
    load: () =>
      import('./overdraft/agreement/OverdraftAgreementScene').then(
        (m) => m.OverdraftAgreementScene,
      ),
  },
  [SceneType.SORT_ACCOUNTS]: {
    load: () => import('./sorting/SortAccountsScene').then((m) => m.SortAccountsScene),
  },
  [SceneType.SORT_SELF_SERVICE_AGREEMENTS]: {
    load: () =>
      import('./sorting/SortSelfServiceAgreementsScene').then(
        (m) => m.SortSelfServiceAgreementsScene,
      ),
  },
  [SceneType.CREATE_ACCOUNT]: {
    load: () => import('./create-account/CreateAccountScene').then((m) => m.CreateAccountScene),
  },
  [SceneType.CREATE_ACCOUNT_SELECT_PRODUCT]: {
    load: () =>
      import('./create-account/CreateAccountSelectProductScene').then(
        (m) => m.CreateAccountSelectProductScene,
      ),
  },
};
