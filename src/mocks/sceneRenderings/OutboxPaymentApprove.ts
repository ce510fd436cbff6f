import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OutboxPaymentApproveDK: SceneRendering = {
  id: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
  type: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
  contextModel: {},
};
export const OutboxPaymentApproveFO = OutboxPaymentApproveDK;
export const OutboxPaymentApproveNO = OutboxPaymentApproveDK;
export const OutboxPaymentApproveSE = OutboxPaymentApproveDK;
