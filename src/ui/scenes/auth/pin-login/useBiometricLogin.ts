import { useDispatch } from 'react-redux';
import type { Action } from 'redux';
import { TokenError } from '~/api/auth/TokenError';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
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
    const followUp = isTokenError ? FlowSagaActions.redirectToBiometricLogon() : errorAction;
    if (followUp && !isOver()) {
      dispatch(followUp);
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
