import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentForeignBankInformationSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FOREIGN_BANK_INFORMATION,
  type: SceneType.PAYMENT_FOREIGN_BANK_INFORMATION,
  contextModel: {
    sceneTitle: 'Bankoplysninger',
    submitButton: 'Anvend',
  },
  ...unusedSections,
};
export const PaymentForeignBankInformationSceneMockFO = PaymentForeignBankInformationSceneMockDK;
export const PaymentForeignBankInformationSceneMockNO = PaymentForeignBankInformationSceneMockDK;
export const PaymentForeignBankInformationSceneMockSE = PaymentForeignBankInformationSceneMockDK;
