/*
 * Demo texts for the scene that collects bank information for a foreign payment: a title and a
 * submit button. All four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The SceneRendering annotation makes the compiler check this literal against the shared scene
 * shape.
 */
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
