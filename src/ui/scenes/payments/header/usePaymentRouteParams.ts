import { useRoute } from '@react-navigation/native';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { PaymentRouteParams } from '~/ui/scenes/payments/frame/useHeaderNavigationLayout';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

/** What the scene was opened with, and what its form says of itself. */
export const usePaymentRouteParams = () =>
  (useRoute().params ?? {}) as PaymentRouteParams & Partial<SceneConfig<PaymentPayload>>;
