/*
 * Mock payment agreement list scene with an empty contextModel: it identifies the scene but
 * supplies no texts, and is shared by all four countries.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentAgreementListSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_LIST,
  type: SceneType.PAYMENT_AGREEMENT_LIST,
  contextModel: {},
};
export const PaymentAgreementListSceneMockFO = PaymentAgreementListSceneMockDK;
export const PaymentAgreementListSceneMockNO = PaymentAgreementListSceneMockDK;
export const PaymentAgreementListSceneMockSE = PaymentAgreementListSceneMockDK;
