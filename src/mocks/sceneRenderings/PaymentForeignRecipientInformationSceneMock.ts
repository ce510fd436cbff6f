/*
 * Demo texts for the scene that collects recipient information for a foreign payment, with just a
 * title and a submit button. All four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Uses its own SceneType member for both id and type, which keeps it distinct from the foreign
 * bank information scene.
 */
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
