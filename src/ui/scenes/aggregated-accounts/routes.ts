import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import {
  psd2CredentialStatusSceneOptions,
  psd2CredentialUpdateSceneOptions,
  psd2SignupConsentSceneOptions,
} from './psd2SceneOptions';

export const aggregatedAccountsRoutes: SceneRoutes = {
  [SceneType.PSD2_SIGNUP_CONSENT]: { options: psd2SignupConsentSceneOptions },
  [SceneType.PSD2_CREDENTIAL_UPDATER_SCENE]: { options: psd2CredentialUpdateSceneOptions },
  [SceneType.PSD2_CREDENTIAL_STATUS]: { options: psd2CredentialStatusSceneOptions },
};
