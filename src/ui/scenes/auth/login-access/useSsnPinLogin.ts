import { useEffect, useState } from 'react';
import { AuthStatusCode, DEFAULT_LOGIN_REDIRECT_URL } from '~/api/auth/AuthApi';
import { isOutage } from '~/api/errors/isOutage';
import { useGetAuthorizationCode } from '~/api/queries/auth/useGetAuthorizationCode';
import { NAVIGATE_BACK_ERROR_CONFIG, NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { createPkceBundle, type PkceBundle } from '~/platform/crypto/createPkceBundle';
import type { OnAuthCodeReceived } from '../shared/accessProviderLogin';

export type SsnPinForm = { ssn: string; ssnPin: string };

/** Logs in with a national id and a PIN; every attempt on this screen uses the same PKCE bundle. */
export const useSsnPinLogin = (onAuthCodeReceived: OnAuthCodeReceived) => {
  const [pkceBundle, setPkceBundle] = useState<PkceBundle>();
  const [isAnswered, setIsAnswered] = useState(false);
  const isOpen = useIsSceneOpen();
  const dispatchError = useDispatchError();
  const { mutateAsync, error } = useGetAuthorizationCode();
  const hasNoAnswer = isOutage(error);
  useErrorHandler(hasNoAnswer ? error : undefined, NO_ACTION_ERROR_CONFIG);

  useEffect(() => {
    let isShown = true;
    void createPkceBundle().then((bundle) => isShown && setPkceBundle(bundle));
    return () => {
      isShown = false;
    };
  }, []);

  const logIn = async (bundle: PkceBundle, { ssn, ssnPin }: SsnPinForm) => {
    const reply = await mutateAsync({
      code: ssnPin,
      code_challenge: bundle.codeChallenge,
      code_challenge_method: bundle.codeChallengeMethod,
      redirect_uri: DEFAULT_LOGIN_REDIRECT_URL,
      ssn,
      // The form or a dialog says why.
    }).catch(() => undefined);
    if (!reply?.message || !isOpen()) {
      return;
    }
    const { code, message } = reply;
    setIsAnswered(true);
    if (code === AuthStatusCode.OK) {
      onAuthCodeReceived(message, bundle, DEFAULT_LOGIN_REDIRECT_URL);
    } else {
      dispatchError(new Error(message), NAVIGATE_BACK_ERROR_CONFIG);
    }
  };

  return {
    /** Absent while there is nothing to log in with, and once the provider has answered. */
    logIn: pkceBundle && !isAnswered ? (form: SsnPinForm) => logIn(pkceBundle, form) : undefined,
    isRefused: Boolean(error) && !hasNoAnswer,
  };
};
