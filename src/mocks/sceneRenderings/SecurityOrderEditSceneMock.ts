import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Påkrævet');

export const SecurityOrderEditSceneMockDK: SceneRendering = {
  id: SceneType.SECURITY_ORDER_EDIT,
  type: SceneType.SECURITY_ORDER_EDIT,
  contextModel: {
    sceneTitle: 'Edit order',
    submitButtonTitle: 'Gem',
    approvedTitle: 'Godkendt',
    receiptSuccessTitle: 'Dine ændringer er gemt',
    receiptSuccessText: 'Ordren er opdateret, og du finder den nye ordre i oversigten.',
    receiptSuccessButtonLabel: 'Luk',
    mandatoryFormFields: {
      expiryDate: field('Udløbsdato', mandatory),
      limitPrice: field('Beløbsgrænse', mandatory),
      quantity: field('Antal', mandatory),
      value: field('Antal', mandatory),
    },
  },
  ...unusedSections,
};
export const SecurityOrderEditSceneMockFO = SecurityOrderEditSceneMockDK;
export const SecurityOrderEditSceneMockNO = SecurityOrderEditSceneMockDK;
export const SecurityOrderEditSceneMockSE = SecurityOrderEditSceneMockDK;
