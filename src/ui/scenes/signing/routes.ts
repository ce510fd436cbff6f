import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const signingRoutes = {
  [SceneType.SIGNING]: {
    shownAs: 'sheet',
    load: () => import('./signing-scene/SigningScene').then((m) => m.SigningScene),
  },
  [SceneType.PAYMENT_OTP_VERIFICATION]: {
    shownAs: 'sheet',
    load: () =>
      import('./one-time-code/PaymentOtpVerificationScene').then(
        (m) => m.PaymentOtpVerificationScene,
      ),
  },
} satisfies SceneRoutes;
