import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentAgreementAutoGiroCreateEditSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
  type: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
  contextModel: {},
};
export const PaymentAgreementAutoGiroCreateEditSceneMockFO =
  PaymentAgreementAutoGiroCreateEditSceneMockDK;
export const PaymentAgreementAutoGiroCreateEditSceneMockNO =
  PaymentAgreementAutoGiroCreateEditSceneMockDK;
export const PaymentAgreementAutoGiroCreateEditSceneMockSE =
  PaymentAgreementAutoGiroCreateEditSceneMockDK;
