import { useSelector } from 'react-redux';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TinkStatusController } from '../status/TinkStatusController';

const PSD2CredentialStatus = () => (
  <SceneBackground headerBorder={false} edges={['bottom']}>
    <TinkStatusController credential={useSelector(tinkCreateCredentialsSelector.current)} />
  </SceneBackground>
);

/** What becomes of a connection, until the accounts are there or the customer leaves. */
export const PSD2CredentialStatusScene = sceneConnect(PSD2CredentialStatus, {
  sceneType: SceneType.PSD2_CREDENTIAL_STATUS,
});
