import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useGenerateNextOtpMessage, useVerifyOtp } from '~/api/queries/signing/useVerifyOtp';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import {
  NAVIGATE_BACK_ERROR_CONFIG,
  NAVIGATE_BACK_ERROR_MESSAGE,
} from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { OtpScenePayload } from '../shared/useSignable';

export type OtpForm = { otpCode: string };

type LabelKey =
  'optCodeErrorMessage' | 'otpResendLimitExceededTitle' | 'otpResendLimitExceededMessage';

/** Whoever opened the screen waits for its answer; only the first one counts. */
export const useOtpVerification = ({ signableBundle, resolve, reject }: OtpScenePayload) => {
  const { labels } = useLabelProvider<LabelKey>();
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const dispatchError = useDispatchError();
  const { mutateAsync: verifyOtp } = useVerifyOtp();
  const { mutateAsync: generateNextOtpMessage } = useGenerateNextOtpMessage();
  const [isBusy, setIsBusy] = useState(false);

  const reportLeaving = () => reject(new Error(NAVIGATE_BACK_ERROR_MESSAGE));

  /** Nobody waits for a code any more. */
  const closeAfter = (report: () => void) => {
    report();
    // After a right code the screen is already on its way out.
    if (navigation.isFocused()) {
      navigateGoBack();
    }
  };

  const submitCode = async ({ otpCode }: OtpForm) => {
    setIsBusy(true);
    const verification = await verifyOtp({ code: otpCode, signableBundle }).catch((error) =>
      closeAfter(() => reject(error)),
    );
    setIsBusy(false);
    if (!verification) {
      return undefined;
    }
    if (!verification.isOtpValid) {
      return { otpCode: labels.optCodeErrorMessage };
    }
    Keyboard.dismiss();
    resolve(verification.status);
    return undefined;
  };

  const sendNewCode = async () => {
    setIsBusy(true);
    try {
      await generateNextOtpMessage({ bundleId: signableBundle.requestId });
    } catch (error) {
      dispatchError(error, {
        ...NAVIGATE_BACK_ERROR_CONFIG,
        modalTitle: labels.otpResendLimitExceededTitle,
        modalMessage: labels.otpResendLimitExceededMessage,
      });
    }
    setIsBusy(false);
  };

  return {
    isBusy,
    submitCode,
    sendNewCode,
    close: () => closeAfter(reportLeaving),
    reportLeaving,
  };
};
