import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** The login goes on once either choice is stored. */
export const useActivateBiometric = () => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();

  const activateBiometrics = async () => {
    await startGlobalActivity(SceneType.ACTIVATE_BIOMETRIC, {
      backgroundColor: colorScheme.mutedColors.mute2.bg.color,
    });
    try {
      await new Promise<void>((resolve, reject) => {
        dispatch(AuthSagaActions.activateBiometricAuthentication(resolve, reject));
      });
    } catch (error) {
      dispatchError(error, SUPPRESS_ERROR_CONFIG);
    }
    void stopGlobalActivity(SceneType.ACTIVATE_BIOMETRIC);
  };

  const keepPinOnly = () => {
    dispatch(AuthSagaActions.setLoginStrategyChoiceRequest(LoginStrategyChoice.PIN));
  };

  return { activateBiometrics, keepPinOnly };
};
