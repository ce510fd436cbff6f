/*
 * Mock texts for the scene that follows the status of a connection to another bank.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Separate title keys cover an authentication error, waiting for a third-party app and waiting for
 * supplemental information. The updating texts tell the user that waiting is not needed, which is
 * why that state has its own dismiss button text, 'Videre'.
 */
export const PSD2CredentialStatusMockDK: SceneRendering = {
  id: SceneType.PSD2_CREDENTIAL_STATUS,
  type: SceneType.PSD2_CREDENTIAL_STATUS,
  contextModel: {
    sceneTitle: '',
    sceneTitleAuthenticationError: 'Brugeroplysninger',
    sceneTitleAwaitingThirdPartyAppAuthentication: 'Open Banking',
    sceneTitleAwaitingSupplementalInformation: 'Yderligere info',
    statusUpdatedTitle: 'Dine konti er oprettet',
    statusUpdatingTitle: 'Det tager et par minutter…',
    statusUpdatingBody:
      'Der kan gå et par minutter, før dine konti vises på forsiden. Du behøver ikke at vente her.',
    statusUpdatingDismissButtonTitle: 'Videre',
    statusAuthFieldRequiredErrorMessage: 'Feltet skal udfyldes',
    statusAuthSubmitButtonTitle: 'Send',
  },
  ...unusedSections,
};
export const PSD2CredentialStatusMockFO = PSD2CredentialStatusMockDK;
export const PSD2CredentialStatusMockNO = PSD2CredentialStatusMockDK;
export const PSD2CredentialStatusMockSE = PSD2CredentialStatusMockDK;
