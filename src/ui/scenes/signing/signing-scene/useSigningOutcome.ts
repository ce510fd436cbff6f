import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ClosedPageError } from '../shared/signingErrors';
import type { SigningScenePayload } from '../shared/useSignable';

/** Tells whoever opened the scene how the signing ended, once, and closes the scene. */
export const useSigningOutcome = ({ resolve, reject }: SigningScenePayload) => {
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const hasBegun = useRef(false);
  const isSettled = useRef(false);

  const settle = (report: () => void) => {
    if (isSettled.current) {
      return;
    }
    isSettled.current = true;
    // Before going back: a scene that closes without an answer counts as left.
    report();
    navigateGoBack();
  };

  // Whichever way the customer leaves: the header, a gesture or the phone's back key.
  const reportLeaving = useEffectEvent(() => {
    if (!isSettled.current) {
      isSettled.current = true;
      const LeavingError = hasBegun.current ? ClosedPageError : Error;
      reject(new LeavingError(NAVIGATE_BACK_ERROR_MESSAGE));
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => reportLeaving()), [navigation]);

  return {
    begin: () => {
      hasBegun.current = true;
    },
    succeed: () => settle(resolve),
    fail: (error: unknown) => settle(() => reject(error)),
    close: () => {
      if (!isSettled.current) {
        navigateGoBack();
      }
    },
  };
};
