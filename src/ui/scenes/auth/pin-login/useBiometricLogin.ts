import { useDispatch } from 'react-redux';
import type { Action } from 'redux';
import { TokenError } from '~/api/auth/TokenError';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const ACTIVITY_ID = 'PinLogin';

type Options = {
  bypassApiLogon: boolean;
  /** Put when the login fails for any other reason than its tokens. */
  errorAction?: Action;
  onAccepted: () => void;
  /** The customer has logged in otherwise, or left: a failure leads nowhere any more. */
  isOver: () => boolean;
};

/** After a failure the customer can type the PIN, or try again. */
export const useBiometricLogin = ({ bypassApiLogon, errorAction, onAccepted, isOver }: Options) => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();

  const reportFailure = (error: unknown) => {
    const isTokenError = error instanceof TokenError;
    dispatch(
      TrackingActions.log(
        {
          category: 'PinLogin',
          logLevel: TrackingLogLevel.WARN,
          message: 'Biometric authentication failed, redirecting to national scheme',
        },
        { error: String(error), isTokenError },
      ),
    );
    if (isOver()) {
      return;
    }
    if (isTokenError) {
      // Leads to a new login, unless nobody has answered: then the tokens may still be good.
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    } else if (errorAction) {
      dispatch(errorAction);
    }
  };

  const logIn = async () => {
    void startGlobalActivity(ACTIVITY_ID, {
      backgroundColor: colorScheme.mutedColors.mute2.bg.color,
    });
    try {
      await new Promise<void>((resolve, reject) => {
        const options = { bypassApiLogon };
        dispatch(AuthSagaActions.validateBiometricAuthenticationRequest(options, resolve, reject));
      });
      onAccepted();
    } catch (error) {
      reportFailure(error);
    }
    void stopGlobalActivity(ACTIVITY_ID);
  };

  return logIn;
};
