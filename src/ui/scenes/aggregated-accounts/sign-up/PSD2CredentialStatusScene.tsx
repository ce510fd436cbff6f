import { useSelector } from 'react-redux';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSceneBackKey } from '~/core/navigation/useSceneBackKey';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TinkStatusController } from '../status/TinkStatusController';

const PSD2CredentialStatus = () => {
  const { navigateCloseOverlay } = useAppNavigation();
  // Beneath lies the form that was sent: a second press there would connect the bank once more.
  useSceneBackKey(true, navigateCloseOverlay);
  return (
    <SceneBackground navHeaderTop headerBorder={false}>
      <TinkStatusController credential={useSelector(tinkCreateCredentialsSelector.current)} />
    </SceneBackground>
  );
};

/** What becomes of a connection, until the accounts are there or the customer leaves. */
export const PSD2CredentialStatusScene = sceneConnect(PSD2CredentialStatus, {
  sceneType: SceneType.PSD2_CREDENTIAL_STATUS,
});
