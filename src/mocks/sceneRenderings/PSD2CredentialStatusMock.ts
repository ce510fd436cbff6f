import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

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
      'Vi er ved at oprette forbindelsen. Det kan tage et par minutter, og du behøver ikke at vente. Bagefter vises dine konti på forsiden.',
    statusUpdatingDismissButtonTitle: 'Videre',
    statusAuthFieldRequiredErrorMessage: 'Feltet skal udfyldes',
    statusAuthSubmitButtonTitle: 'Send',
  },
  ...unusedSections,
};
export const PSD2CredentialStatusMockFO = PSD2CredentialStatusMockDK;
export const PSD2CredentialStatusMockNO = PSD2CredentialStatusMockDK;
export const PSD2CredentialStatusMockSE = PSD2CredentialStatusMockDK;
