import { useDispatch, useSelector } from 'react-redux';
import { useApis } from '~/api/provider/VyxApiProvider';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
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
