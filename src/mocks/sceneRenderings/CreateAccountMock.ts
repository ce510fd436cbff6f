import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { accountNameRules } from '~/mocks/sceneRenderings/kit/accountNameRules';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Required');

export const CreateAccountMockDK: SceneRendering = {
  id: SceneType.CREATE_ACCOUNT,
  type: SceneType.CREATE_ACCOUNT,
  contextModel: {
    sceneTitle: 'Opret konto',
    accountCreatedSceneTitle: 'Dokument oprettet',
    accountOwnerName: 'Kontoejer',
    createAccountDocumentInProcessSceneTitle: 'Opretter dokument',
    createAccountDocumentInProcessText:
      'Vi opretter det dokument, som du skal underskrive. Vent et øjeblik.',
    createAccountButton: 'Opret konto',
    selectAccountTypeSceneTitle: 'Kontotype',
    receiptHeader: 'Underskriv for at oprette kontoen',
    receiptBody: 'Du skal underskrive et dokument for at godkende den nye konto.',
    receiptButtonLabel: 'Gå til dokumenter',
    mandatoryFormFields: {
      accountName: field('Eget Kontonavn', ...accountNameRules),
      productCode: field('Kontotype', mandatory),
      accountHolder: field('Kontoejer', mandatory),
    },
  },
  ...unusedSections,
};
export const CreateAccountMockFO = CreateAccountMockDK;
export const CreateAccountMockNO = CreateAccountMockDK;
export const CreateAccountMockSE = CreateAccountMockDK;
