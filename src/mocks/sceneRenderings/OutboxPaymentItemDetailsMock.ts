import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OutboxPaymentItemDetailsMockDK: SceneRendering = {
  id: SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
  type: SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
  contextModel: {},
};
export const OutboxPaymentItemDetailsMockFO = OutboxPaymentItemDetailsMockDK;
export const OutboxPaymentItemDetailsMockNO = OutboxPaymentItemDetailsMockDK;
export const OutboxPaymentItemDetailsMockSE = OutboxPaymentItemDetailsMockDK;
