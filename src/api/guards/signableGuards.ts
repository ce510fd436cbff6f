import {
  type ApprovableSigningBundleOperations,
  BundleAuthorizationPermission,
  type LegacySignableBundle,
  type Signable,
  type SignableBundle,
  type SigningBundleOperation,
  type SigningBundleReceipt,
} from '~/api/types/signing';
import { hasKey, isReadonlyArray } from './plainValueGuards';

const signableKeys = [
  'requestId',
  'bundleId',
  'paymentStatus',
  'bundleOperationsToApprove',
  'outboxCombinedKey',
  'uri',
  'permissions',
  'status',
];

/** Some server on the way may have answered in place of the bank, with a page or an error. */
export const isSignable = (answer: unknown): answer is Signable =>
  isReadonlyArray(answer) || signableKeys.some((key) => hasKey(answer, key));

export const isSignableBundle = (signable: Signable): signable is SignableBundle =>
  hasKey(signable, 'requestId');

export const isLegacySignableBundle = (signable: Signable): signable is LegacySignableBundle =>
  hasKey(signable, 'bundleId') || hasKey(signable, 'paymentStatus');

/** Without any operations, the bank may leave out their list. */
export const isApprovableSigningBundleOperations = (
  signable: Signable,
): signable is ApprovableSigningBundleOperations =>
  hasKey(signable, 'bundleOperationsToApprove') || hasKey(signable, 'outboxCombinedKey');

export const isBundleOperationToApprove = ({ uri }: SigningBundleOperation) => Boolean(uri);

/** Where the bank doesn't say who may approve an operation, it is asked: it may still wait for that. */
export const needsApproval = (operation: SigningBundleOperation) =>
  isBundleOperationToApprove(operation) &&
  (operation.permissions?.includes(BundleAuthorizationPermission.APPROVE) ?? true);

export const isBundleReceiptResponse = (receipt: object): receipt is SigningBundleReceipt =>
  hasKey(receipt, 'succeeded') &&
  isReadonlyArray(receipt.succeeded) &&
  hasKey(receipt, 'rejected') &&
  isReadonlyArray(receipt.rejected);

/** Nothing had to be signed. */
export const isNormalizedSignableBundle = (
  receipt: SigningBundleReceipt | SignableBundle,
): receipt is SignableBundle =>
  'isCompleted' in receipt && receipt.isCompleted === true && Boolean(receipt.version);
