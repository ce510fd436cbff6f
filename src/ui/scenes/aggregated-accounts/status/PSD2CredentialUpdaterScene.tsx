import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TinkStatusController } from './TinkStatusController';
import { useRefreshTinkCredentials } from './useRefreshTinkCredentials';

export type PSD2CredentialUpdaterScenePayload = { readonly accountHolder: TinkAccountHolder };

const PSD2CredentialUpdater = ({ route }: SceneProps<PSD2CredentialUpdaterScenePayload>) => (
  <SceneBackground navHeaderTop>
    <TinkStatusController
      credential={useRefreshTinkCredentials(route.params.payload.accountHolder.credential)}
    />
  </SceneBackground>
);

/** The accounts at a connected bank are read anew. */
export const PSD2CredentialUpdaterScene = sceneConnect(PSD2CredentialUpdater, {
  sceneType: SceneType.PSD2_CREDENTIAL_UPDATER_SCENE,
});
