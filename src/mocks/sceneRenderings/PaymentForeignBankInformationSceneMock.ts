import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentForeignBankInformationSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FOREIGN_BANK_INFORMATION,
  type: SceneType.PAYMENT_FOREIGN_BANK_INFORMATION,
  contextModel: {},
};
export const PaymentForeignBankInformationSceneMockFO = PaymentForeignBankInformationSceneMockDK;
export const PaymentForeignBankInformationSceneMockNO = PaymentForeignBankInformationSceneMockDK;
export const PaymentForeignBankInformationSceneMockSE = PaymentForeignBankInformationSceneMockDK;
