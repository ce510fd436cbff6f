import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { accountTransactionsSceneOptions } from './account/accountTransactionsSceneOptions';

export const accountsRoutes: SceneRoutes = {
  [SceneType.ACCOUNT]: {
    shownAs: 'page',
    load: () => import('./account/AccountScene').then((m) => m.AccountScene),
    options: accountTransactionsSceneOptions,
  },
  [SceneType.ACCOUNT_DETAILS]: {
    shownAs: 'overlay',
    load: () => import('./account-details/AccountDetailsScene').then((m) => m.AccountDetailsScene),
  },
  [SceneType.ACCOUNT_DETAILS_EDIT_NAME]: {
    shownAs: 'sheet',
    load: () =>
      import('./account-name/AccountDetailsEditNameScene').then(
        (m) => m.AccountDetailsEditNameScene,
      ),
  },
  [SceneType.OVERDRAFT_AGREEMENT_LIST]: {
    shownAs: 'page',
    load: () =>
      import('./overdraft/agreement-list/OverdraftAgreementListScene').then(
        (m) => m.OverdraftAgreementListScene,
      ),
  },
  [SceneType.OVERDRAFT_AGREEMENT]: {
    shownAs: 'overlay',
    load: () =>
      import('./overdraft/agreement/OverdraftAgreementScene').then(
        (m) => m.OverdraftAgreementScene,
      ),
  },
  [SceneType.SORT_ACCOUNTS]: {
    shownAs: 'sheet',
    load: () => import('./sorting/SortAccountsScene').then((m) => m.SortAccountsScene),
  },
  [SceneType.SORT_SELF_SERVICE_AGREEMENTS]: {
    shownAs: 'sheet',
    load: () =>
      import('./sorting/SortSelfServiceAgreementsScene').then(
        (m) => m.SortSelfServiceAgreementsScene,
      ),
  },
  [SceneType.CREATE_ACCOUNT]: {
    shownAs: 'overlay',
    load: () => import('./create-account/CreateAccountScene').then((m) => m.CreateAccountScene),
  },
  [SceneType.CREATE_ACCOUNT_SELECT_PRODUCT]: {
    shownAs: 'sheet',
    load: () =>
      import('./create-account/CreateAccountSelectProductScene').then(
        (m) => m.CreateAccountSelectProductScene,
      ),
  },
};
