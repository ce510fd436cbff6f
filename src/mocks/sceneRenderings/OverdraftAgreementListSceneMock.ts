/*
 * Mock texts for the list of automatic transfers that cover an overdrawn account. They span the
 * invitation to create one, the captions of a list entry, its context menu and the dialog that
 * confirms a deletion.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The delete dialog is phrased as a question answered by 'Ja' or 'Nej', so the header and both
 * button texts have to be changed together. Each agreement entry names two accounts, the protected
 * one and the one the money is taken from.
 */
export const OverdraftAgreementListSceneMockDK: SceneRendering = {
  id: SceneType.OVERDRAFT_AGREEMENT_LIST,
  type: SceneType.OVERDRAFT_AGREEMENT_LIST,
  contextModel: {
    sceneTitle: 'Undgå overtræk',
    overdraftCreateCTAHeader: 'Automatisk overførsel ved overtræk',
    overdraftCreateCTABody:
      'Vælg en konto, som du vil beskytte. Bliver den overtrukket, flytter vi selv penge fra en anden af dine konti, hvis der er penge på den.',
    overdraftCreateCTAButton: 'Opret overførsel',
    agreementEntryTitleProtectedAccount: 'Beskyttet konto',
    agreementEntryTitleCoverageAccount: 'Beløb overføres fra',
    contextMenuHeader: 'Vælg',
    contextMenuItemEdit: 'Redigér',
    contextMenuItemDelete: 'Slet',
    deleteDialogWarningHeader: 'Slet automatisk overførsel?',
    deleteDialogWarningBody:
      'Beløbet flyttes så ikke længere af sig selv, når kontoen er overtrukket.',
    deleteDialogWarningApprove: 'Ja',
    deleteDialogWarningCancel: 'Nej',
  },
  ...unusedSections,
};
export const OverdraftAgreementListSceneMockFO = OverdraftAgreementListSceneMockDK;
export const OverdraftAgreementListSceneMockNO = OverdraftAgreementListSceneMockDK;
export const OverdraftAgreementListSceneMockSE = OverdraftAgreementListSceneMockDK;
