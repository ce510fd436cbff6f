import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentAgreementAvtaleGiroCreateEditSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  type: SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  contextModel: {},
};
export const PaymentAgreementAvtaleGiroCreateEditSceneMockFO =
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK;
export const PaymentAgreementAvtaleGiroCreateEditSceneMockNO =
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK;
export const PaymentAgreementAvtaleGiroCreateEditSceneMockSE =
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK;
