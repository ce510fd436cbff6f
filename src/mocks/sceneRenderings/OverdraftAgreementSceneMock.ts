/*
 * Mock texts and form definition for setting up an automatic transfer against overdraft. Both
 * account fields are built with the same required rule, and the finished object is shared by the
 * four country exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Created once and passed to both fields below, so a new message here changes them together.
 */
const mandatory = required('Feltet skal udfyldes');

/**
 * The information text tells the user that several covering accounts are drawn on in the order
 * shown, so the wording depends on the list keeping that order.
 */
export const OverdraftAgreementSceneMockDK: SceneRendering = {
  id: SceneType.OVERDRAFT_AGREEMENT,
  type: SceneType.OVERDRAFT_AGREEMENT,
  contextModel: {
    sceneTitle: 'Undgå overtræk',
    overdraftDebitorSectionHeader: 'Konto, der beskyttes',
    overdraftFromAccountsSectionHeader: 'Konti, der dækker',
    addAccountButton: 'Tilføj',
    saveSubmitButton: 'Gem',
    informationText:
      'Kontoen kan stadig blive overtrukket, hvis der ikke er penge på den konto, der dækker. Har du valgt flere konti, trækkes der fra dem i den viste rækkefølge.',
    receiptHeader: 'Godkendt',
    receiptMessage: 'Den automatiske overførsel ved overtræk er gemt.',
    mandatoryFormFields: {
      protectedAccount: field('Fra konto', mandatory),
      coverageAccounts: field('Overfør beløb fra', mandatory),
    },
  },
  ...unusedSections,
};
export const OverdraftAgreementSceneMockFO = OverdraftAgreementSceneMockDK;
export const OverdraftAgreementSceneMockNO = OverdraftAgreementSceneMockDK;
export const OverdraftAgreementSceneMockSE = OverdraftAgreementSceneMockDK;
