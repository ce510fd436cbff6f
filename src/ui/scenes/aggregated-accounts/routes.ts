import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import {
  psd2CredentialStatusSceneOptions,
  psd2CredentialUpdateSceneOptions,
  psd2SignupConsentSceneOptions,
} from './psd2SceneOptions';

export const aggregatedAccountsRoutes: SceneRoutes = {
  [SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS]: {
    shownAs: 'page',
    load: () =>
      import('./connected-banks/PSD2SignupAdditionalBanksScene').then(
        (m) => m.PSD2SignupAdditionalBanksScene,
      ),
  },
  [SceneType.TINK_PROVIDER_CONSENT]: {
    shownAs: 'overlay',
    load: () =>
      import('./connected-banks/TinkProviderConsentScene').then((m) => m.TinkProviderConsentScene),
  },
  [SceneType.PSD2_SIGNUP_BANK_LIST]: {
    shownAs: 'overlay',
    load: () => import('./sign-up/PSD2SignupBankListScene').then((m) => m.PSD2SignupBankListScene),
  },
  [SceneType.PSD2_SIGNUP_PROVIDER_GROUP]: {
    shownAs: 'overlay',
    load: () =>
      import('./sign-up/PSD2SignupProviderGroupScene').then((m) => m.PSD2SignupProviderGroupScene),
  },
  [SceneType.PSD2_SIGNUP_CONSENT]: {
    shownAs: 'overlay',
    load: () => import('./sign-up/PSD2SignupConsentScene').then((m) => m.PSD2SignupConsentScene),
    options: psd2SignupConsentSceneOptions,
  },
  [SceneType.PSD2_SIGNUP_CREATE_CREDENTIAL]: {
    shownAs: 'overlay',
    load: () =>
      import('./sign-up/PSD2SignupCreateCredentialScene').then(
        (m) => m.PSD2SignupCreateCredentialScene,
      ),
  },
  [SceneType.PSD2_CREDENTIAL_STATUS]: {
    shownAs: 'overlay',
    load: () =>
      import('./sign-up/PSD2CredentialStatusScene').then((m) => m.PSD2CredentialStatusScene),
    options: psd2CredentialStatusSceneOptions,
  },
  [SceneType.PSD2_CREDENTIAL_UPDATER_SCENE]: {
    shownAs: 'overlay',
    load: () =>
      import('./status/PSD2CredentialUpdaterScene').then((m) => m.PSD2CredentialUpdaterScene),
    options: psd2CredentialUpdateSceneOptions,
  },
};
