import { useMutation } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import {
  BundleAuthorizationStatus,
  type GenerateNextOtpMessageResponse,
  type SignableBundle,
  SignableBundleVersion,
} from '~/api/types/signing';

type OtpAttempt = { readonly code: string; readonly signableBundle: SignableBundle };
/** The status says what the bundle needs next. */
type OtpVerification = { readonly isOtpValid: boolean; readonly status: string };

const verifyNewer = async (
  api: VyxApi,
  bundleId: string,
  code: string,
): Promise<OtpVerification> => {
  try {
    await api.verifyOtpV2({ bundleId, code });
    const { authorizationStatus } = await api.getSigningBundleStatus({ bundleId });
    return { isOtpValid: true, status: authorizationStatus };
  } catch {
    // The back end refuses a wrong code with an error like any other.
    return { isOtpValid: false, status: BundleAuthorizationStatus.WAITING_FOR_OTP };
  }
};

const verifyOlder = async (
  api: VyxApi,
  bundleId: string,
  code: string,
): Promise<OtpVerification> => {
  const { isOtpValid, paymentStatus = '' } = await api.verifyOtp({ bundleId, code });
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
