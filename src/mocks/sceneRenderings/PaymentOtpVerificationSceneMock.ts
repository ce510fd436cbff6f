import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentOtpVerificationSceneMockDK: SceneRendering = {
  id: 'PAYMENT_OTP_VERIFICATION',
  type: SceneType.PAYMENT_OTP_VERIFICATION,
  contextModel: {},
};
export const PaymentOtpVerificationSceneMockFO = PaymentOtpVerificationSceneMockDK;
export const PaymentOtpVerificationSceneMockNO = PaymentOtpVerificationSceneMockDK;
export const PaymentOtpVerificationSceneMockSE = PaymentOtpVerificationSceneMockDK;
