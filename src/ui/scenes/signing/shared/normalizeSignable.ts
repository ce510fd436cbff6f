import { isReadonlyArray } from '~/api/guards/plainValueGuards';
import {
  isApprovableSigningBundleOperations,
  isLegacySignableBundle,
  isSignableBundle,
  needsApproval,
} from '~/api/guards/signableGuards';
import {
  BundleAuthorizationStatus,
  type CreateSigningBundlePayload,
  type CreateSigningBundleResponse,
  type LegacySignableBundle,
  OutboxPaymentStatus,
  type Signable,
  type SignableBundle,
  SignableBundleVersion,
  SigningBundleAuthorizations,
  type SigningBundleOperation,
} from '~/api/types/signing';

const { SIGN, OTP } = SigningBundleAuthorizations;

export const getRequiredAuthorizationFromBundleStatus = (
  status: string | undefined,
): readonly SigningBundleAuthorizations[] => {
  switch (status) {
    case BundleAuthorizationStatus.WAITING_FOR_OTP:
    case OutboxPaymentStatus.WAITING_FOR_OTP_AND_SIGNING:
      return [OTP, SIGN];
    case BundleAuthorizationStatus.WAITING_FOR_SIGNING:
    case OutboxPaymentStatus.WAITING_FOR_1ST_SIGNING:
      return [SIGN];
    default:
      return [];
  }
};

const noBundle = { requestId: '0', requestIdType: 'bundleId' };

export const fromLegacyBundle = (bundle: LegacySignableBundle): Omit<SignableBundle, 'version'> => {
  const status = bundle.bundleStatus ?? bundle.paymentStatus ?? undefined;
  const requiredAuthorizations = getRequiredAuthorizationFromBundleStatus(status);
  return {
    requestId: bundle.bundleId ?? noBundle.requestId,
    requestIdType: bundle.requestIdType ?? noBundle.requestIdType,
    isCompleted: requiredAuthorizations.length === 0,
    requiredAuthorizations,
    status,
  };
};

const collectOperations = (signable: Signable): readonly SigningBundleOperation[] => {
  if (isApprovableSigningBundleOperations(signable)) {
    return signable.bundleOperationsToApprove ?? [];
  }
  return isReadonlyArray(signable)
    ? (signable as readonly SigningBundleOperation[])
    : [signable as SigningBundleOperation];
};

/**
 * Whatever a call of the back end has answered becomes the one form that can be signed. Operations
 * that nobody has to approve travel with those that somebody has to.
 */
export const normalizeSignable = async (
  signable: Signable,
  createSigningBundle: (
    payload: CreateSigningBundlePayload,
  ) => Promise<CreateSigningBundleResponse>,
): Promise<SignableBundle> => {
  if (isSignableBundle(signable)) {
    return { ...signable, version: SignableBundleVersion.VERSION_1 };
  }
  if (isLegacySignableBundle(signable)) {
    return { ...fromLegacyBundle(signable), version: SignableBundleVersion.VERSION_1 };
  }
  const operations = collectOperations(signable);
  const [first, ...others] = operations;
  const status = others.every((other) => other.status === first?.status)
    ? first?.status
    : undefined;
  const bundle = operations.some(needsApproval)
    ? await createSigningBundle({ operations })
    : { ...noBundle, isCompleted: true, requiredAuthorizations: [] };
  return { ...bundle, version: SignableBundleVersion.VERSION_2, status };
};
