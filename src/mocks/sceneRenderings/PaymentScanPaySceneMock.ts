import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentScanPaySceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_SCAN_PAY,
  type: SceneType.PAYMENT_SCAN_PAY,
  contextModel: {},
};
