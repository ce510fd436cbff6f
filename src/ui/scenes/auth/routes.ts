import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const authRoutes: SceneRoutes = {
  [SceneType.LOGIN]: {
    load: () => import('./login/LoginScene').then((m) => m.LoginScene),
  },
  [SceneType.LOGIN_ACCESS]: {
    load: () => import('./login-access/LoginAccessScene').then((m) => m.LoginAccessScene),
  },
  [SceneType.PIN_LOGIN]: {
    load: () => import('./pin-login/PinLoginScene').then((m) => m.PinLoginScene),
  },
  [SceneType.ACTIVATE_PIN_ACCEPT]: {
    load: () =>
      import('./activate-pin/ActivatePinAcceptScene').then((m) => m.ActivatePinAcceptScene),
  },
  [SceneType.ACTIVATE_PIN_REPEAT]: {
    load: () =>
      import('./activate-pin/ActivatePinRepeatScene').then((m) => m.ActivatePinRepeatScene),
  },
  [SceneType.ACTIVATE_BIOMETRIC]: {
    load: () =>
      import('./activate-biometric/ActivateBiometricScene').then((m) => m.ActivateBiometricScene),
  },
  [SceneType.BIOMETRIC_MIGRATION_DISCLAIMER]: {
    load: () =>
      import('./activate-biometric/BiometricMigrationDisclaimerScene').then(
        (m) => m.BiometricMigrationDisclaimerScene,
      ),
  },
};
