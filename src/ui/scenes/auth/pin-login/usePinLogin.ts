import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Action } from 'redux';
import { useIsMounted } from '~/base/helpers/useIsMounted';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';
import { PIN_COMPLETE_LENGTH } from '~/core/login/PIN_COMPLETE_LENGTH';
import { MAX_FAILED_PIN_ATTEMPTS, WrongPinError } from '~/core/login/WrongPinError';
import { PinInputStatus } from '../pin-input/pinInputStatus';
import { useBiometricLogin } from './useBiometricLogin';

export type PinLoginProps = {
  /** Takes the screen's own parts away. */
  exitScene: () => void;
  resetAndLogout: () => void;
  autoLaunchBiometricPrompt: boolean;
  bypassBiometricApiLogon: boolean;
  biometricAuthenticationErrorAction?: Action;
  showUI: boolean;
};

type Options = PinLoginProps & {
  /** Ends when the customer has read that there is no further attempt. */
  explainTooManyAttempts: () => Promise<unknown>;
};

export const usePinLogin = ({
  exitScene,
  resetAndLogout,
  autoLaunchBiometricPrompt,
  bypassBiometricApiLogon,
  biometricAuthenticationErrorAction,
  showUI,
  explainTooManyAttempts,
}: Options) => {
  const dispatch = useDispatch();
  const choice = useSelector(loginStateSelector.loginStrategyChoice);
  const [values, setValues] = useState<readonly string[]>([]);
  const [status, setStatus] = useState<PinInputStatus>(PinInputStatus.HIDDEN);
  const [failedAttempts, setFailedAttempts] = useState(0);
  // PIN and biometrics can be under way at once; the first to succeed logs in.
  const method = useRef<'pin' | 'biometric'>(undefined);
  const isViewComplete = useRef(false);
  const isMounted = useIsMounted();

  const isOver = () => Boolean(method.current) || !isMounted();

  const accept = (acceptedMethod: 'pin' | 'biometric') => {
    // A logout has begun another login: this one must not even fetch the customer's data.
    if (isOver()) {
      return;
    }
    method.current = acceptedMethod;
    dispatch(AuthSagaActions.authenticationSuccessPreAnimationViewComplete());
    setStatus(PinInputStatus.SUCCESS);
    exitScene();
  };

  const startBiometricLogin = useBiometricLogin({
    bypassApiLogon: bypassBiometricApiLogon,
    errorAction: biometricAuthenticationErrorAction,
    onAccepted: () => accept('biometric'),
    isOver,
  });

  const appear = useEffectEvent(async () => {
    setStatus(PinInputStatus.DEFAULT);
    if (choice === LoginStrategyChoice.BIOMETRICS && autoLaunchBiometricPrompt) {
      void startBiometricLogin();
    }
    setFailedAttempts((await readSetting<number>(StorageKey.FAILED_PIN_ATTEMPTS)) ?? 0);
  });
  useEffect(() => void appear(), []);

  const wasShown = useRef(showUI);
  useEffect(() => {
    if (wasShown.current && !showUI && !method.current) {
      setStatus(PinInputStatus.HIDDEN);
    }
    wasShown.current = showUI;
  }, [showUI]);

  const showFailure = (error: unknown) => {
    if (error instanceof WrongPinError) {
      setFailedAttempts(error.failedAttempts);
      setStatus(PinInputStatus.FAILED);
    } else {
      // The login routines have reported why a right PIN opens nothing.
      setFailedAttempts(0);
      setStatus(PinInputStatus.RESET);
    }
  };

  const validate = async (pinCode: string) => {
    try {
      await new Promise<void>((resolve, reject) => {
        dispatch(AuthSagaActions.validateLoginPinCodeRequest(pinCode, resolve, reject));
      });
    } catch (error) {
      if (!method.current) {
        showFailure(error);
      }
      return;
    }
    accept('pin');
  };

  const enterDigit = (digit: string) => {
    if (values.length >= PIN_COMPLETE_LENGTH) {
      return;
    }
    const nextValues = [...values, digit];
    setValues(nextValues);
    if (nextValues.length === PIN_COMPLETE_LENGTH) {
      void validate(nextValues.join(''));
    }
  };

  const endAttempts = async () => {
    await explainTooManyAttempts();
    setStatus(PinInputStatus.HIDDEN);
    resetAndLogout();
  };

  const completeAnimation = (shown: PinInputStatus) => {
    if (shown === PinInputStatus.FAILED) {
      if (failedAttempts >= MAX_FAILED_PIN_ATTEMPTS) {
        void endAttempts();
      } else {
        setStatus(PinInputStatus.RESET);
      }
    } else if (shown === PinInputStatus.RESET) {
      setValues([]);
      setStatus(PinInputStatus.DEFAULT);
    } else if (shown === PinInputStatus.SUCCESS && !isViewComplete.current) {
      // Each dot reports.
      isViewComplete.current = true;
      setStatus(PinInputStatus.HIDDEN);
      dispatch(
        method.current === 'biometric'
          ? AuthSagaActions.validateBiometricAuthenticationViewComplete()
          : AuthSagaActions.validateLoginPinCodeViewComplete(),
      );
    }
  };

  return {
    values,
    status,
    failedAttempts,
    enterDigit,
    removeDigit: () => setValues(values.slice(0, -1)),
    completeAnimation,
    startBiometricLogin:
      choice === LoginStrategyChoice.BIOMETRICS ? startBiometricLogin : undefined,
  };
};
