import { useDispatch, useSelector } from 'react-redux';
import { Country } from '~/api/types/Country';
import { assertExists } from '~/base/assertExists';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { loginStateSelector } from '~/core/login/loginReducer';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { LoginSettingsRows } from './LoginSettingsRows';

const ACTIVITY_ID = 'LoginSettingsContainer';

const ConnectedLoginSettings = () => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const loginStrategyChoice = useSelector(loginStateSelector.loginStrategyChoice);
  const biometricAuthenticationSupport = assertExists(
    useSelector(loginStateSelector.biometricAuthenticationSupport),
    'Expected biometricAuthenticationSupport',
  );

  const togglePinLogin = async (isOn: boolean) => {
    if (isOn) {
      dispatch(AuthSagaActions.activatePinAuthentication());
      return;
    }
    await new Promise<void>((resolve, reject) => {
      dispatch(AuthSagaActions.deactivatePinAuthentication(resolve, reject));
    });
  };

  const toggleBiometricLogin = async (isOn: boolean) => {
    const createRequest = isOn
      ? AuthSagaActions.activateBiometricAuthentication
      : AuthSagaActions.deactivateBiometricAuthentication;
    await startGlobalActivity(ACTIVITY_ID);
    try {
      await new Promise<void>((resolve, reject) => {
        dispatch(createRequest(resolve, reject));
      });
    } catch (error) {
      dispatchError(error, SUPPRESS_ERROR_CONFIG);
      throw error;
    } finally {
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };

  return (
    <LoginSettingsRows
      biometricAuthenticationSupport={biometricAuthenticationSupport}
      loginStrategyChoice={loginStrategyChoice}
      togglePinLogin={togglePinLogin}
      toggleBiometricLogin={toggleBiometricLogin}
    />
  );
};

/** How the customer logs in on this device. In Sweden that can't be chosen. */
export const LoginSettingsContainer = () => (
  <BankCountry exclude={Country.SE}>
    <ConnectedLoginSettings />
  </BankCountry>
);
