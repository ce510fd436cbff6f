/*
 * Mock outbox scene with an empty contextModel, so it gives an id and type but no texts; one
 * object serves all four countries.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OutboxPaymentMockDK: SceneRendering = {
  id: SceneType.OUTBOX_PAYMENT,
  type: SceneType.OUTBOX_PAYMENT,
  contextModel: {},
};
export const OutboxPaymentMockFO = OutboxPaymentMockDK;
export const OutboxPaymentMockNO = OutboxPaymentMockDK;
export const OutboxPaymentMockSE = OutboxPaymentMockDK;
