import { useDispatch, useSelector } from 'react-redux';
import { AuthSagaActions } from '~/api/auth/AuthSagaActions';
import { useApis } from '~/api/provider/VyxApiProvider';
import { useGlobalActivity } from '~/app/globalActivity/useGlobalActivity';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/app/startup/activityIds';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import type { OnAuthCodeReceived } from '../shared/accessProviderLogin';
import { LoginTerminal } from './LoginTerminal';

const VyxLoginView = () => {
  const dispatch = useDispatch();
  const loginDescriptor = useSelector(dataContextSelector.loginDescriptor);
  const { authApi } = useApis();
  const { startGlobalActivity } = useGlobalActivity();

  const exchangeCode: OnAuthCodeReceived = async (code, pkceBundle, redirectUri) => {
    // Nobody can begin a second login beneath the overlay.
    await startGlobalActivity(LOGIN_MAIN_ACTIVITY_ID);
    dispatch(AuthSagaActions.authCodeReceived(code, pkceBundle, redirectUri));
  };

  return (
    <LoginTerminal
      clientId={authApi.clientId}
      loginDescriptor={loginDescriptor}
      onAuthCodeReceived={exchangeCode}
    />
  );
};

const LoginSceneContent = () => (
  <SceneBackground testID={SceneType.LOGIN}>
    <VyxLoginView />
  </SceneBackground>
);

export const LoginScene = sceneConnect(LoginSceneContent, { sceneType: SceneType.LOGIN });
