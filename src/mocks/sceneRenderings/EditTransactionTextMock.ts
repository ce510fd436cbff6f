import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, maxLength } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const EditTransactionTextMockDK: SceneRendering = {
  id: SceneType.EDIT_TRANSACTION_TEXT,
  type: SceneType.EDIT_TRANSACTION_TEXT,
  contextModel: {
    sceneTitle: 'Omdøb postering',
    submitButtonTitle: 'Gem',
    mandatoryFormFields: {
      transactionText: field('Navn på postering', maxLength(35, 'Tekst må max være på 35 tegn', 3)),
    },
  },
  ...unusedSections,
};
export const EditTransactionTextMockFO = EditTransactionTextMockDK;
export const EditTransactionTextMockNO = EditTransactionTextMockDK;
export const EditTransactionTextMockSE = EditTransactionTextMockDK;
