import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentAgreementBsCreateSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_BS_CREATE,
  type: SceneType.PAYMENT_AGREEMENT_BS_CREATE,
  contextModel: {},
};
export const PaymentAgreementBsCreateSceneMockFO = PaymentAgreementBsCreateSceneMockDK;
export const PaymentAgreementBsCreateSceneMockNO = PaymentAgreementBsCreateSceneMockDK;
export const PaymentAgreementBsCreateSceneMockSE = PaymentAgreementBsCreateSceneMockDK;
