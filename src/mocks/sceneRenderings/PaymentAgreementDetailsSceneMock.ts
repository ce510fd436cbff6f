import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentAgreementDetailsSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_DETAILS,
  type: SceneType.PAYMENT_AGREEMENT_DETAILS,
  contextModel: {},
};
export const PaymentAgreementDetailsSceneMockFO = PaymentAgreementDetailsSceneMockDK;
export const PaymentAgreementDetailsSceneMockNO = PaymentAgreementDetailsSceneMockDK;
export const PaymentAgreementDetailsSceneMockSE = PaymentAgreementDetailsSceneMockDK;
