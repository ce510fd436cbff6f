import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PSD2CredentialStatusMockDK: SceneRendering = {
  id: SceneType.PSD2_CREDENTIAL_STATUS,
  type: SceneType.PSD2_CREDENTIAL_STATUS,
  contextModel: {},
};
export const PSD2CredentialStatusMockFO = PSD2CredentialStatusMockDK;
export const PSD2CredentialStatusMockNO = PSD2CredentialStatusMockDK;
export const PSD2CredentialStatusMockSE = PSD2CredentialStatusMockDK;
