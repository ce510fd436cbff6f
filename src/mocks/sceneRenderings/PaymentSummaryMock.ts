import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentSummaryMockDK: SceneRendering = {
  id: SceneType.PAYMENT_SUMMARY,
  type: SceneType.PAYMENT_SUMMARY,
  contextModel: {},
};
export const PaymentSummaryMockFO = PaymentSummaryMockDK;
export const PaymentSummaryMockNO = PaymentSummaryMockDK;
export const PaymentSummaryMockSE = PaymentSummaryMockDK;
