import { useSelector } from 'react-redux';
import { createLogger } from '~/base/createLogger';
import type { LoginTypeEntry } from '~/content/dataContext/LoginDescriptor';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useAccessProviderInAppBrowser } from '../access-provider/useAccessProviderInAppBrowser';
import {
  type AccessProviderError,
  AccessProviderErrorType,
  isAccessProviderInAppLoginType,
  type OnAuthCodeReceived,
} from '../shared/accessProviderLogin';

const logger = createLogger('LoginTerminal');

/** Begins a login in the way chosen: in a browser over the app, or on an overlay of the app's own. */
export const useLogin = (clientId: string, onAuthCodeReceived: OnAuthCodeReceived) => {
  const { navigateGoBack, navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const logInInBrowser = useAccessProviderInAppBrowser();

  const onError = ({ type, description }: AccessProviderError) => {
    if (type === AccessProviderErrorType.CANCELED_LOGIN) {
      navigateGoBack();
      return;
    }
    const message = description || 'Error from access provider';
    logger.warn(message);
    dispatchError(new Error(message), NAVIGATE_BACK_ERROR_CONFIG);
  };

  return (loginType: LoginTypeEntry) => {
    // The mock back end has no page for a browser, but the overlay has a simulator.
    if (!isBackEndMocked && isAccessProviderInAppLoginType(loginType)) {
      const { accessProviderUrl } = loginType;
      return logInInBrowser({ clientId, accessProviderUrl, onAuthCodeReceived });
    }
    const payload = { loginType, clientId, onAuthCodeReceived, onError };
    navigateOverlayRequest(SceneProcedures.loginAccessScene(payload, loginType.header));
  };
};
