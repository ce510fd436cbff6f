import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentForeignRecipientInformationSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FOREIGN_RECIPIENT_INFORMATION,
  type: SceneType.PAYMENT_FOREIGN_RECIPIENT_INFORMATION,
  contextModel: {
    sceneTitle: 'Modtageroplysninger',
    submitButton: 'Anvend',
  },
  ...unusedSections,
};
export const PaymentForeignRecipientInformationSceneMockFO =
  PaymentForeignRecipientInformationSceneMockDK;
export const PaymentForeignRecipientInformationSceneMockNO =
  PaymentForeignRecipientInformationSceneMockDK;
export const PaymentForeignRecipientInformationSceneMockSE =
  PaymentForeignRecipientInformationSceneMockDK;
