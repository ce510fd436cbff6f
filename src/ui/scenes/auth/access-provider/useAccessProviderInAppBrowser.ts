import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { type InAppBrowserLogin, runInAppBrowserLogin } from './runInAppBrowserLogin';

const ACTIVITY_ID = 'USE_ACCESS_PROVIDER_IN_APP_BROWSER';

/** Logs in at the access provider in a browser over the app; its failures show a dialog. */
export const useAccessProviderInAppBrowser = () => {
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const dispatchError = useDispatchError();
  return async (login: InAppBrowserLogin) => {
    await startGlobalActivity(ACTIVITY_ID);
    try {
      await runInAppBrowserLogin(login);
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
    void stopGlobalActivity(ACTIVITY_ID);
    authBrowser.close();
  };
};
