import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentForeignRecipientInformationSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FOREIGN_RECIPIENT_INFORMATION,
  type: SceneType.PAYMENT_FOREIGN_RECIPIENT_INFORMATION,
  contextModel: {},
};
export const PaymentForeignRecipientInformationSceneMockFO =
  PaymentForeignRecipientInformationSceneMockDK;
export const PaymentForeignRecipientInformationSceneMockNO =
  PaymentForeignRecipientInformationSceneMockDK;
export const PaymentForeignRecipientInformationSceneMockSE =
  PaymentForeignRecipientInformationSceneMockDK;
