/*
 * Demo texts for the payment overview scene and its links. FO and NO reuse the DK object, while SE
 * derives a copy with its own name for the payment agreement link.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const PaymentOverviewSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_OVERVIEW,
  type: SceneType.PAYMENT_OVERVIEW,
  contextModel: {
    sceneTitle: 'Betalinger',
    linkToBeginTransferTitle: 'Betal & overfør',
    linkToListPaymentAgreementTitle: 'Betalingservice',
    linkToListRecurringTransfer: 'Faste overførsler',
  },
};
export const PaymentOverviewSceneMockFO = PaymentOverviewSceneMockDK;
export const PaymentOverviewSceneMockNO = PaymentOverviewSceneMockDK;

/**
 * contextModel is spread again because the outer spread alone would leave only the overridden
 * title in it.
 */
export const PaymentOverviewSceneMockSE: SceneRendering = {
  ...PaymentOverviewSceneMockDK,
  contextModel: {
    ...PaymentOverviewSceneMockDK.contextModel,
    linkToListPaymentAgreementTitle: 'Autogiro',
  },
};
