import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const authRoutes: SceneRoutes = {
  [SceneType.LOGIN]: {
    shownAs: 'page',
    load: () => import('./login/LoginScene').then((m) => m.LoginScene),
  },
  [SceneType.LOGIN_ACCESS]: {
    shownAs: 'page',
    load: () => import('./login-access/LoginAccessScene').then((m) => m.LoginAccessScene),
  },
  [SceneType.PIN_LOGIN]: {
    shownAs: 'page',
    load: () => import('./pin-login/PinLoginScene').then((m) => m.PinLoginScene),
  },
  [SceneType.ACTIVATE_PIN_ACCEPT]: {
    shownAs: 'page',
    load: () =>
      import('./activate-pin/ActivatePinAcceptScene').then((m) => m.ActivatePinAcceptScene),
  },
  [SceneType.ACTIVATE_PIN_REPEAT]: {
    shownAs: 'page',
    load: () =>
      import('./activate-pin/ActivatePinRepeatScene').then((m) => m.ActivatePinRepeatScene),
  },
  [SceneType.ACTIVATE_BIOMETRIC]: {
    shownAs: 'page',
    load: () =>
      import('./activate-biometric/ActivateBiometricScene').then((m) => m.ActivateBiometricScene),
  },
  [SceneType.BIOMETRIC_MIGRATION_DISCLAIMER]: {
    shownAs: 'page',
    load: () =>
      import('./activate-biometric/BiometricMigrationDisclaimerScene').then(
        (m) => m.BiometricMigrationDisclaimerScene,
      ),
  },
};
