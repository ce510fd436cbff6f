import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { isRefusal } from '~/api/errors/isRefusal';
import { isUnanswered } from '~/api/errors/isUnanswered';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { useGenerateNextOtpMessage, useVerifyOtp } from '~/api/queries/signing/useVerifyOtp';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSceneHold } from '~/core/navigation/useSceneHold';
import type { OtpScenePayload } from '../shared/useSignable';

export type OtpForm = { otpCode: string };

type LabelKey =
  'optCodeErrorMessage' | 'otpResendLimitExceededTitle' | 'otpResendLimitExceededMessage';

/**
 * The bank has no other reason to refuse another code, and may do so without a word: then its status is
 * 500. An outage is none.
 */
const isLimitReached = (error: unknown) =>
  isRefusal(error) || (error instanceof VyxApiError && [429, 500].includes(error.statusCode));

/** Whoever opened the screen waits for its answer; only the first one counts. */
export const useOtpVerification = ({ signableBundle, resolve, reject }: OtpScenePayload) => {
  const { labels } = useLabelProvider<LabelKey>();
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const { hold, release } = useSceneHold();
  const showErrorModal = useErrorModal();
  const { mutateAsync: verifyOtp } = useVerifyOtp();
  const { mutateAsync: generateNextOtpMessage } = useGenerateNextOtpMessage();
  const [isBusy, setIsBusy] = useState(false);

  /** After a right code the screen is already on its way out, and another one may be shown. */
  const close = () => {
    if (navigation.isFocused()) {
      navigateGoBack();
    }
  };

  const submitCode = async ({ otpCode }: OtpForm) => {
    setIsBusy(true);
    // A code that is being checked may be the last thing that a payment needs: nobody leaves it unsigned.
    hold();
    const checked = verifyOtp({ code: otpCode, signableBundle }).finally(() => {
      release();
      setIsBusy(false);
    });
    try {
      const { isOtpValid, status } = await checked;
      if (!isOtpValid) {
        return { otpCode: labels.optCodeErrorMessage };
      }
      Keyboard.dismiss();
      resolve(status);
    } catch (error) {
      if (isUnanswered(error)) {
        reject(error);
        close();
      } else if (navigation.isFocused()) {
        // The bank hasn't taken the code: it can be entered again.
        showErrorModal({ error, accept: [() => undefined] });
      }
    }
    return undefined;
  };

  const sendNewCode = async () => {
    setIsBusy(true);
    try {
      await generateNextOtpMessage({ bundleId: signableBundle.requestId });
    } catch (error) {
      if (navigation.isFocused()) {
        showErrorModal({
          error,
          ...(isLimitReached(error) && {
            title: labels.otpResendLimitExceededTitle,
            message: labels.otpResendLimitExceededMessage,
          }),
          accept: [close],
        });
      }
    }
    setIsBusy(false);
  };

  return {
    isBusy,
    submitCode,
    sendNewCode,
    close,
    reportLeaving: () => reject(new Error(NAVIGATE_BACK_ERROR_MESSAGE)),
  };
};
