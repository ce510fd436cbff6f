import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import {
  type Signable,
  type SignableBundle,
  SignableBundleVersion,
  SigningBundleAuthorizations,
  type SigningBundleReceipt,
} from '~/api/types/signing';
import { createLogger } from '~/base/createLogger';
import { assertUnreachable } from '~/base/errors/errors';
import { sleep } from '~/base/helpers/sleep';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { getRequiredAuthorizationFromBundleStatus, normalizeSignable } from './normalizeSignable';
import { OUTBOX_BUNDLE, RejectedSigningOperationError, SigningError } from './signingErrors';
import {
  generateLegacyReceipt,
  generateOperationsReceipt,
  isRejectedStatus,
} from './signingReceipt';

const logger = createLogger('useSignable');

export type SigningOptions = {
  /** Around the signing screen only, not around that of a one-time code. */
  onBeforeSigning?: () => void;
  onAfterSigning?: () => void;
  /** Milliseconds before a screen opens and after it has closed. */
  snoozeTime?: number;
  /** Asks for the receipt of a bundle of the older kind. */
  supportsLegacyReceipt?: boolean;
};

/** What the screens that carry out one authorisation are opened with. */
export type SigningScenePayload = {
  readonly bundle: SignableBundle;
  readonly resolve: () => void;
  readonly reject: (error: unknown) => void;
};
export type OtpScenePayload = {
  readonly signableBundle: SignableBundle;
  readonly resolve: (status: string) => void;
  readonly reject: (error: unknown) => void;
};

/** Opens the screens in which the customer authorises, and waits for them. */
const useAuthorize = () => {
  const { navigateRequest, navigateGoBack } = useAppNavigation();
  const isOpen = useIsSceneOpen();

  const assertNotLeft = () => {
    if (!isOpen()) {
      throw new Error(NAVIGATE_BACK_ERROR_MESSAGE);
    }
  };

  const sign = (bundle: SignableBundle) =>
    new Promise<void>((resolve, reject) => {
      navigateRequest(MutedSceneProcedures.signingScene({ bundle, resolve, reject }));
    });

  const enterCode = (signableBundle: SignableBundle) =>
    new Promise<string>((resolve, reject) => {
      navigateRequest(
        MutedSceneProcedures.paymentOtpVerificationScene({ signableBundle, resolve, reject }),
      );
    });

  const authorize = async (
    bundle: SignableBundle,
    options: SigningOptions,
  ): Promise<SignableBundle> => {
    if (bundle.isCompleted) {
      return bundle;
    }
    const { snoozeTime = 0, onBeforeSigning, onAfterSigning } = options;
    const [authorization] = bundle.requiredAuthorizations;
    if (authorization === SigningBundleAuthorizations.SIGN) {
      await sleep(snoozeTime);
      assertNotLeft();
      onBeforeSigning?.();
      await sign(bundle);
      onAfterSigning?.();
      await sleep(snoozeTime);
      return bundle;
    }
    if (authorization === SigningBundleAuthorizations.OTP) {
      await sleep(snoozeTime);
      assertNotLeft();
      const status = await enterCode(bundle);
      logger.log('OTP completed with new payment status:', status);
      navigateGoBack();
      await sleep(snoozeTime);
      const requiredAuthorizations = getRequiredAuthorizationFromBundleStatus(status);
      return authorize(
        {
          ...bundle,
          status,
          requiredAuthorizations,
          isCompleted: requiredAuthorizations.length === 0,
        },
        options,
      );
    }
    throw new SigningError(`Unknown bundle authorization: ${authorization}`);
  };

  return authorize;
};

const useGenerateSigningBundleReceipt = () => {
  const api = useApi();
  return async (
    bundle: SignableBundle,
    supportsLegacyReceipt: boolean,
  ): Promise<SigningBundleReceipt | SignableBundle> => {
    if (bundle.isCompleted) {
      if (isRejectedStatus(bundle.status)) {
        throw new RejectedSigningOperationError({ signingOperationType: OUTBOX_BUNDLE });
      }
      return bundle;
    }
    const payload = { bundleId: bundle.requestId };
    switch (bundle.version) {
      case SignableBundleVersion.VERSION_1:
        return (
          (supportsLegacyReceipt
            ? generateLegacyReceipt(await api.getOutboxBundleReceipt(payload))
            : undefined) ?? bundle
        );
      case SignableBundleVersion.VERSION_2:
        return generateOperationsReceipt((await api.getSigningBundleReceipt(payload)).items);
      default:
        return assertUnreachable(bundle.version, `Unknown bundle version ${bundle.version}`);
    }
  };
};

/**
 * Gets whatever the back end has answered authorised by the customer. Gives the receipt, or the
 * bundle where there is none; fails when the customer leaves or the bank refuses.
 */
export const useSignable = () => {
  const api = useApi();
  const authorize = useAuthorize();
  const generateReceipt = useGenerateSigningBundleReceipt();

  return async (
    signable: Signable,
    options: SigningOptions = {},
  ): Promise<SigningBundleReceipt | SignableBundle> => {
    const bundle = await normalizeSignable(signable, (payload) => api.createSigningBundle(payload));
    try {
      const authorized = await authorize(bundle, options);
      return await generateReceipt(authorized, options.supportsLegacyReceipt ?? false);
    } finally {
      void queryClient.invalidateQueries();
    }
  };
};

/** For callers that show a receipt. */
export const useSignableWithReceipt = () => {
  const sign = useSignable();
  return async (signable: Signable, options?: SigningOptions) => {
    const receipt = await sign(signable, options);
    if (!isBundleReceiptResponse(receipt)) {
      logger.warn('Expected Bundle receipt response but got', receipt);
    }
    return receipt;
  };
};
