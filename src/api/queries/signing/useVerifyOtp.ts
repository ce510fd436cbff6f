import { useMutation } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { isRefusal } from '~/api/errors/isRefusal';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import {
  BundleAuthorizationStatus,
  type GenerateNextOtpMessageResponse,
  type SignableBundle,
  SignableBundleVersion,
} from '~/api/types/signing';

type OtpAttempt = { readonly code: string; readonly signableBundle: SignableBundle };
/** The status says what the bundle needs next. It is empty where the bank doesn't tell. */
type OtpVerification = { readonly isOtpValid: boolean; readonly status: string };

const isAccepted = async (api: VyxApi, attempt: { bundleId: string; code: string }) => {
  try {
    await api.verifyOtpV2(attempt);
    return true;
  } catch (error) {
    if (!isRefusal(error)) {
      throw error;
    }
    // The back end refuses a wrong code with an error like any other.
    return false;
  }
};

const verifyNewer = async (
  api: VyxApi,
  bundleId: string,
  code: string,
): Promise<OtpVerification> => {
  if (!(await isAccepted(api, { bundleId, code }))) {
    return { isOtpValid: false, status: BundleAuthorizationStatus.WAITING_FOR_OTP };
  }
  const bundle = await api.getSigningBundleStatus({ bundleId }).catch(() => undefined);
  return { isOtpValid: true, status: bundle?.authorizationStatus ?? '' };
};

/** An answer that doesn't call the code wrong is no reason to ask for another one. */
const verifyOlder = async (
  api: VyxApi,
  bundleId: string,
  code: string,
): Promise<OtpVerification> => {
  const { isOtpValid = true, paymentStatus = '' } = await api.verifyOtp({ bundleId, code });
  return { isOtpValid, status: paymentStatus };
};

export const useVerifyOtp = (options?: MutationAccessorOptions<OtpVerification, OtpAttempt>) => {
  const api = useApi();
  return useMutation({
    mutationFn: ({ code, signableBundle: { requestId, version } }: OtpAttempt) =>
      version === SignableBundleVersion.VERSION_2
        ? verifyNewer(api, requestId, code)
        : verifyOlder(api, requestId, code),
    ...options,
  });
};

type BundleKey = { readonly bundleId: string };

export const useGenerateNextOtpMessage = (
  options?: MutationAccessorOptions<GenerateNextOtpMessageResponse, BundleKey>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: BundleKey) => api.generateNextOtpMessage(payload),
    ...options,
  });
};
