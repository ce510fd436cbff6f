import { isReadonlyArray } from '~/api/guards/plainValueGuards';
import {
  isApprovableSigningBundleOperations,
  isLegacySignableBundle,
  isSignable,
  isSignableBundle,
  needsApproval,
} from '~/api/guards/signableGuards';
import { isUnclearStatus } from '~/api/guards/signingReceiptGuards';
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
import { UnconfirmedSigningError } from './signingErrors';
import { isRejectedStatus, isWaitingStatus } from './signingReceipt';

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

/** What is to be signed of an answer. Some server on the way may have answered in place of the bank. */
export const getOperations = (answer: Signable): readonly SigningBundleOperation[] => {
  if (!isSignable(answer)) {
    throw new UnconfirmedSigningError();
  }
  if (isApprovableSigningBundleOperations(answer)) {
    return answer.bundleOperationsToApprove ?? [];
  }
  return isReadonlyArray(answer)
    ? (answer as readonly SigningBundleOperation[])
    : [answer as SigningBundleOperation];
};

/** Of what needs no signature, the bank may say that it doesn't know whether it is done. */
const assertClear = (status: string | undefined) => {
  if (isUnclearStatus(status)) {
    throw new UnconfirmedSigningError();
  }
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
    const bundle = fromLegacyBundle(signable);
    if (!bundle.status) {
      // An older answer says in no other way whether something is to be signed.
      throw new UnconfirmedSigningError();
    }
    assertClear(bundle.status);
    return { ...bundle, version: SignableBundleVersion.VERSION_1 };
  }
  const operations = getOperations(signable);
  const [first, ...others] = operations;
  const status = others.every((other) => other.status === first?.status)
    ? first?.status
    : undefined;
  if (operations.some(needsApproval)) {
    const bundle = await createSigningBundle({ operations });
    // Where the bank then asks for no signature, the operations no longer wait for one.
    const isSettled = bundle.isCompleted && isWaitingStatus(status);
    return {
      ...bundle,
      version: SignableBundleVersion.VERSION_2,
      status: isSettled ? undefined : status,
    };
  }
  for (const operation of operations) {
    assertClear(operation.status);
    if (isRejectedStatus(operation.status) && operation.status !== status) {
      // Sent again, the others could be done twice.
      throw new UnconfirmedSigningError();
    }
  }
  return {
    ...noBundle,
    isCompleted: true,
    requiredAuthorizations: [],
    version: SignableBundleVersion.VERSION_2,
    // All is done only when the last one is.
    status: status ?? operations.find((operation) => isWaitingStatus(operation.status))?.status,
  };
};
