/*
 * Mock texts for managing accounts held in other banks: adding a bank, renewing consent,
 * refreshing data and deleting a connection. The text is Danish for all four countries, and the
 * address of the net bank comes from the shared demo host constant.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { NET_BANK_HOST } from '~/mocks/dataContext/demoHosts';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Several actions have one text for the main view and another for the context menu or dialog:
 * refreshLabel and providerContextMenuRefreshLabel both read 'Opdater', and cancelLabel and
 * deleteCredentialsDialogActionCancel both read 'Annullér'. They are separate strings, so a
 * rewording must be made in both places. revurozUrl is the bare host with no path added.
 */
export const PSD2SignupAdditionalBanksMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
  type: SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
  contextModel: {
    sceneTitle: 'Konti i andre banker',
    addBankButtonTitle: 'Tilføj bank',
    addBankDisclaimerTitle: 'Konti i andre banker',
    addBankDisclaimerText:
      'Konti i andre banker vises på tværs af aftaler. De er de samme, uanset hvor mange aftaler du har valgt.',
    renewLabel: 'Forny',
    renewInformationText: 'Forny samtykke',
    refreshLabel: 'Opdater',
    accountIsBeingRefreshedText:
      'Det tager et par minutter at hente de nyeste data. Du behøver ikke at vente.',
    cancelLabel: 'Annullér',
    unableToRefreshExplanationText:
      'Vi kunne ikke hente de nyeste data fra banken. Prøv igen senere.',
    retryLabel: 'Prøv igen',
    unableToRefreshText: 'Kunne ikke opdateres',
    updatedAtText: 'Senest opdateret',
    psd2HelperTitle: 'Flere muligheder på vej',
    psd2HelperText: 'Indtil da kan du administrere dine forbindelser til andre banker i netbanken.',
    psd2HelperButtonTitle: 'Log på netbanken',
    revurozUrl: NET_BANK_HOST,
    tinkUnavailableAlertButtonLabel: 'OK',
    tinkUnavailableAlertMessage: 'Servicen er ikke tilgængelig lige nu. Prøv igen senere.',
    tinkUnavailableAlertTitle: 'Service utilgængelig',
    providerContextMenuTitle: 'Vælg',
    providerContextMenuDeleteLabel: 'Slet',
    providerContextMenuShowConsentLabel: 'Vis samtykke',
    deleteCredentialsDialogActionCancel: 'Annullér',
    deleteCredentialsDialogActionDelete: 'Slet',
    deleteCredentialsDialogMessage:
      'Vil du slette forbindelsen til banken? Dine konti i banken vises så ikke længere.',
    deleteCredentialsDialogTitle: 'Slet forbindelse',
    providerContextMenuRefreshLabel: 'Opdater',
  },
  ...unusedSections,
};
/**
 * These aliases copy nothing. To give one country its own texts, replace its alias with a new
 * object that spreads the DK one and its contextModel.
 */
export const PSD2SignupAdditionalBanksMockFO = PSD2SignupAdditionalBanksMockDK;
export const PSD2SignupAdditionalBanksMockNO = PSD2SignupAdditionalBanksMockDK;
export const PSD2SignupAdditionalBanksMockSE = PSD2SignupAdditionalBanksMockDK;
