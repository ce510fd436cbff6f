import { VyxApiError } from '~/api/errors/VyxApiError';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import { isUnclearStatus } from '~/api/guards/signingReceiptGuards';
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
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { whenShownSceneCloses } from '~/core/navigation/navigationRef';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { loadNow } from '~/ui/components/loading/createLazyComponent';
import { signingRoutes } from '../routes';
import type { AttemptStage } from './attemptOutcome';
import { getRequiredAuthorizationFromBundleStatus, normalizeSignable } from './normalizeSignable';
import {
  ClosedPageError,
  OUTBOX_BUNDLE,
  RejectedSigningOperationError,
  SigningError,
  UnconfirmedSigningError,
} from './signingErrors';
import {
  assertSignedByAll,
  generateLegacyReceipt,
  generateOperationsReceipt,
  isRejectedStatus,
  throwIfAnyOperationWasRejected,
} from './signingReceipt';
import { useIsSigned } from './useIsSigned';
import { withinTime } from './withinTime';

const logger = createLogger('useSignable');

/** Milliseconds. On a dead line, a browser tries for minutes. */
const LONGEST_FETCH = 15_000;

export type SigningOptions = {
  /** Around the signing screen only, not around that of a one-time code. */
  onBeforeSigning?: () => void;
  onAfterSigning?: () => void;
  /** Milliseconds before a screen opens and after it has closed. */
  snoozeTime?: number;
  /** Hears how far the signing has come. */
  onStage?: (stage: AttemptStage) => void;
  /** It is done also while somebody else still has to sign. */
  mayWaitForOthers?: boolean;
};

export type SigningOutcome = SigningBundleReceipt | SignableBundle;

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
  const isSigned = useIsSigned();

  /**
   * A screen that a browser can't fetch would only say that. Whoever has sent something must also hear where
   * it waits for the signature: so the screen is fetched before it opens, and a failure is told as any other.
   */
  const prepare = async (sceneType: keyof typeof signingRoutes, snoozeTime: number) => {
    await withinTime(LONGEST_FETCH, loadNow(signingRoutes[sceneType].load));
    await sleep(snoozeTime);
    if (!isOpen()) {
      throw new Error(NAVIGATE_BACK_ERROR_MESSAGE);
    }
  };

  /** A screen that is left before it is drawn, or can't be, doesn't tell. */
  const noticeLeaving = (reject: (error: unknown) => void) =>
    whenShownSceneCloses(() => {
      // After a logout nobody is told.
      if (isOpen()) {
        reject(new Error(NAVIGATE_BACK_ERROR_MESSAGE));
      }
    });

  const sign = (bundle: SignableBundle) =>
    new Promise<void>((resolve, reject) => {
      navigateRequest(MutedSceneProcedures.signingScene({ bundle, resolve, reject }));
      noticeLeaving(reject);
    }).catch(async (error: unknown) => {
      // Taken for unsigned, an order would be given a second time.
      if (!(error instanceof ClosedPageError) || !isOpen() || !(await isSigned(bundle))) {
        throw error;
      }
    });

  const enterCode = (signableBundle: SignableBundle) =>
    new Promise<string>((resolve, reject) => {
      navigateRequest(
        MutedSceneProcedures.paymentOtpVerificationScene({ signableBundle, resolve, reject }),
      );
      noticeLeaving(reject);
    });

  const authorize = async (
    bundle: SignableBundle,
    options: SigningOptions,
  ): Promise<SignableBundle> => {
    if (bundle.isCompleted) {
      return bundle;
    }
    const { snoozeTime = 0, onBeforeSigning, onAfterSigning, onStage } = options;
    const [authorization] = bundle.requiredAuthorizations;
    if (authorization === SigningBundleAuthorizations.SIGN) {
      await prepare(SceneType.SIGNING, snoozeTime);
      onBeforeSigning?.();
      await sign(bundle);
      onAfterSigning?.();
      await sleep(snoozeTime);
      return bundle;
    }
    if (authorization === SigningBundleAuthorizations.OTP) {
      await prepare(SceneType.PAYMENT_OTP_VERIFICATION, snoozeTime);
      onStage?.('checking-code');
      const status = await enterCode(bundle);
      logger.log('OTP completed with new payment status:', status);
      navigateGoBack();
      if (!status) {
        throw new UnconfirmedSigningError();
      }
      onStage?.('signing');
      await sleep(snoozeTime);
      const requiredAuthorizations = getRequiredAuthorizationFromBundleStatus(status);
      const next = { ...bundle, status, requiredAuthorizations };
      // Where the code was all, the receipt tells what came of it, as after a signature.
      return requiredAuthorizations.length > 0 ? authorize(next, options) : next;
    }
    throw new SigningError(`Unknown bundle authorization: ${authorization}`);
  };

  return authorize;
};

/**
 * That a page has returned to the app proves nothing, since any page can: a bundle counts as signed when
 * the bank's receipt says so.
 */
const useGenerateSigningBundleReceipt = () => {
  const api = useApi();

  const getReceipt = async (bundleId: string) =>
    generateOperationsReceipt(await api.getSigningBundleReceipt({ bundleId }));

  const getBundleReceipt = async (bundle: SignableBundle) => {
    const bundleId = bundle.requestId;
    switch (bundle.version) {
      case SignableBundleVersion.VERSION_1:
        return (
          generateLegacyReceipt(await api.getOutboxBundleReceipt({ bundleId })) ??
          (await getReceipt(bundleId))
        );
      case SignableBundleVersion.VERSION_2:
        return getReceipt(bundleId);
      default:
        return assertUnreachable(bundle.version, `Unknown bundle version ${bundle.version}`);
    }
  };

  const assertNotRejected = (bundle: SignableBundle) => {
    if (isRejectedStatus(bundle.status)) {
      throw new RejectedSigningOperationError({ signingOperationType: OUTBOX_BUNDLE });
    }
    return bundle;
  };

  return async (bundle: SignableBundle): Promise<SigningOutcome> => {
    if (bundle.isCompleted) {
      return assertNotRejected(bundle);
    }
    try {
      return await getBundleReceipt(bundle);
    } catch (error) {
      // After a code that was all, the bank has said already what the bundle has come to.
      const isSettled =
        bundle.requiredAuthorizations.length === 0 && !isUnclearStatus(bundle.status);
      if (isSettled && error instanceof VyxApiError) {
        return assertNotRejected({ ...bundle, isCompleted: true });
      }
      throw error;
    }
  };
};

/**
 * Gets whatever the back end has answered authorised by the customer, for callers that show a receipt:
 * they tell what the bank has refused, which may be all. Gives the bundle where nothing had to be
 * authorised; fails when the customer leaves, and when the bank refuses the only operation.
 */
export const useSignableWithReceipt = () => {
  const api = useApi();
  const authorize = useAuthorize();
  const generateReceipt = useGenerateSigningBundleReceipt();

  return async (signable: Signable, options: SigningOptions = {}): Promise<SigningOutcome> => {
    const bundle = await normalizeSignable(signable, (payload) => api.createSigningBundle(payload));
    return authorize(bundle, options)
      .then((authorized) => {
        options.onStage?.('confirming');
        return generateReceipt(authorized);
      })
      .finally(() => {
        void queryClient.invalidateQueries();
      });
  };
};

/**
 * For all other callers: fails unless the bank has carried out everything. There is no receipt where
 * nothing had to be authorised, or where it may wait for others.
 */
export const useSignable = () => {
  const sign = useSignableWithReceipt();
  return async (
    signable: Signable,
    options: SigningOptions = {},
  ): Promise<SigningBundleReceipt | undefined> => {
    const outcome = await sign(signable, options);
    if (isBundleReceiptResponse(outcome)) {
      throwIfAnyOperationWasRejected(outcome);
      return options.mayWaitForOthers ? undefined : outcome;
    }
    if (!options.mayWaitForOthers) {
      assertSignedByAll(outcome.status);
    }
    return undefined;
  };
};
