import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { BiometricManager } from '~/api/auth/createBiometriManager';
import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { isUnanswered } from '~/api/errors/isUnanswered';
import { useBiometricManager } from '~/api/provider/VyxApiProvider';
import type { BiometricSignText } from '~/api/types/biometrics';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { assertTruthy } from '~/base/errors/errors';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { localeSelector } from '~/content/locale/localeReducer';
import { ScreenBlockerSagaActions } from '~/core/screenBlocker/screenBlockerSaga';
import { SigningError } from '../shared/signingErrors';
import { useBusyOverlay } from '../shared/useBusyOverlay';
import type { SigningWayProps } from '../signing-scene/SigningWayProps';

const logger = createLogger('BioSigningScene');

const toSigningError = (error: unknown) =>
  error instanceof InvalidatedBiometricsError
    ? error
    : new SigningError(error instanceof Error ? error.message : String(error), error);

/** Has the owner of the phone confirm the text; nothing when the prompt was cancelled. */
const createSigningPackage = async (manager: BiometricManager, signTextHash: string) => {
  const EnrolmentId = await getSecurely<string>(StorageKey.SIGNING_ENROLMENT_ID);
  assertTruthy(EnrolmentId, 'No enrolmentId found');
  const SigningPackage = await manager.createSigningPackage(signTextHash);
  return SigningPackage.trim() ? { EnrolmentId, SigningPackage } : undefined;
};

export const useBiometricSigning = ({ bundle, onBegin, onSuccess, onError }: SigningWayProps) => {
  const manager = useBiometricManager();
  const dispatch = useDispatch();
  const language = useSelector(localeSelector.language);
  const [signTextResult, setSignTextResult] = useState<BiometricSignText>();
  const [samlAssertion, setSamlAssertion] = useState<string>();
  const [isBusy, setIsBusy] = useState(true);
  useBusyOverlay('BiometricSigning', isBusy);
  const request = { RequestId: bundle.requestId, RequestIdType: bundle.requestIdType };

  const fail = (error: unknown) => {
    logger.warn(error);
    setIsBusy(false);
    onError(toSigningError(error));
  };

  const fetchSignText = useEffectEvent(async () => {
    try {
      setSignTextResult(await manager.getSignText({ Language: language, ...request }));
      setIsBusy(false);
    } catch (error) {
      fail(error);
    }
  });
  useEffect(() => {
    void fetchSignText();
  }, []);

  const confirm = async () => {
    // The system's prompt makes the app inactive, which would hide the text.
    dispatch(ScreenBlockerSagaActions.setActive(false));
    try {
      const { signTextHash, signingId: SigningId } = assertExists(signTextResult);
      const signingPackage = await createSigningPackage(manager, signTextHash);
      if (signingPackage) {
        setIsBusy(true);
        setSamlAssertion(await manager.getSamlAssertion({ ...signingPackage, SigningId }));
      }
    } catch (error) {
      fail(error);
    }
    dispatch(ScreenBlockerSagaActions.setActive(true));
  };

  const approve = async (Signature: string) => {
    onBegin();
    try {
      const { signingId: SigningId } = assertExists(signTextResult);
      await manager.approveSignature({ ...request, SigningId, Signature });
    } catch (error) {
      // The receipt will tell what an unanswered approval has come to.
      if (!isUnanswered(error)) {
        fail(error);
        return;
      }
    }
    setIsBusy(false);
    onSuccess();
  };

  return {
    signText: signTextResult?.signText,
    samlAssertion,
    confirm: signTextResult && confirm,
    approve,
    failAtSignerPage: () => fail(new Error('Error from signer helper')),
  };
};
