import {
  isInDoubt,
  isOutboxBundleReceiptItem,
  isUnclearStatus,
} from '~/api/guards/signingReceiptGuards';
import {
  type GetSigningBundleReceiptResponse,
  type OutboxBundleReceipt,
  type OutboxBundleReceiptItem,
  OutboxPaymentStatus,
  type SigningBundleReceipt,
  type SigningOperationReceiptItem,
} from '~/api/types/signing';
import {
  OUTBOX_BUNDLE,
  type RejectedOperation,
  RejectedSigningOperationError,
  SigningError,
  UnconfirmedSigningError,
} from './signingErrors';

export const isSuccessfulBundleReceiptItem = ({ reason }: { readonly reason?: string }) => !reason;

const rejectedStatuses: readonly (string | undefined)[] = [
  OutboxPaymentStatus.REJECTED,
  OutboxPaymentStatus.TRIED,
  OutboxPaymentStatus.EXPIRED,
  OutboxPaymentStatus.FORCED_STOP,
  OutboxPaymentStatus.SYSTEM_DELETED,
];

/** Statuses that need no further signature because the bank won't carry it out. */
export const isRejectedStatus = (status: string | undefined) => rejectedStatuses.includes(status);

const unauthorizedStatuses: readonly (string | undefined)[] = [
  OutboxPaymentStatus.WAITING_FOR_OTP,
  OutboxPaymentStatus.WAITING_FOR_OTP_AND_SIGNING,
  OutboxPaymentStatus.WAITING_FOR_SIGNING,
  OutboxPaymentStatus.WAITING_FOR_1ST_SIGNING,
];

export const isWaitingStatus = (status: string | undefined) =>
  status === OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING || unauthorizedStatuses.includes(status);

/** This customer has nothing to sign, but somebody else may: until then, nothing is carried out. */
export const assertSignedByAll = (status: string | undefined) => {
  if (isWaitingStatus(status)) {
    throw new SigningError();
  }
};

/** The bank still waits for this customer; another may have to sign after them. */
export const assertSignedByCustomer = (status: string | undefined) => {
  if (unauthorizedStatuses.includes(status)) {
    throw new SigningError();
  }
};

type SplittableItem = OutboxBundleReceiptItem | SigningOperationReceiptItem;

const createErrorDescriptor = (item: SplittableItem): RejectedOperation => {
  if (isOutboxBundleReceiptItem(item)) {
    return { signingOperationType: OUTBOX_BUNDLE, message: item.reason || undefined };
  }
  const { type, executionResult } = item as SigningOperationReceiptItem;
  const { error, reason, errorMessage, errorType, errorCode } = executionResult;
  return {
    signingOperationType: type,
    message: error ?? reason ?? errorMessage,
    errorType,
    errorCode,
  };
};

const createRefusal = (rejected: readonly SplittableItem[]) =>
  // Taken for refused, it would be sent again.
  rejected.some(isInDoubt)
    ? new UnconfirmedSigningError()
    : new RejectedSigningOperationError(createErrorDescriptor(rejected[0] as SplittableItem));

/** A receipt that tells of nothing but one refusal is a failure; callers show the others. */
const throwIfReceiptOnlyContainsOneRejectedOperation = (
  succeeded: readonly SplittableItem[],
  [item, ...others]: readonly SplittableItem[],
) => {
  if (succeeded.length > 0 || others.length > 0) {
    return;
  }
  if (!item) {
    // It doesn't say that nothing was done either.
    throw new UnconfirmedSigningError();
  }
  throw createRefusal([item]);
};

/** For callers that show no receipt, where a refusal would pass unnoticed. */
export const throwIfAnyOperationWasRejected = ({ rejected }: SigningBundleReceipt) => {
  if (rejected.length > 0) {
    throw createRefusal(rejected as readonly SplittableItem[]);
  }
};

const assertAuthorized = ({ status }: { readonly status: OutboxPaymentStatus }) => {
  if (isUnclearStatus(status)) {
    throw new UnconfirmedSigningError();
  }
  assertSignedByCustomer(status);
};

const splitReceipt = <Item extends SplittableItem>(
  items: readonly Item[],
  isSuccess: (item: Item) => boolean,
): SigningBundleReceipt => {
  const succeeded = items.filter(isSuccess);
  const rejected = items.filter((item) => !isSuccess(item));
  throwIfReceiptOnlyContainsOneRejectedOperation(succeeded, rejected);
  return { succeeded, rejected };
};

export const generateOperationsReceipt = ({ items = [] }: GetSigningBundleReceiptResponse) => {
  if (items.some(({ isSuccess }) => typeof isSuccess !== 'boolean')) {
    // Taken for a refusal, it would be sent again.
    throw new UnconfirmedSigningError();
  }
  return splitReceipt(
    items.map((item) => ({ ...item, executionResult: item.executionResult ?? {} })),
    ({ isSuccess }) => isSuccess,
  );
};

const isSuccessfulPayment = (item: OutboxBundleReceiptItem) => {
  if (!isSuccessfulBundleReceiptItem(item) || isRejectedStatus(item.status)) {
    return false;
  }
  assertAuthorized(item);
  return true;
};

/** Nothing when the older receipt tells of neither payments nor files. */
export const generateLegacyReceipt = ({
  outboxItems,
  paymentsFileItems,
}: OutboxBundleReceipt): SigningBundleReceipt | undefined => {
  if (outboxItems?.length) {
    if (outboxItems.some(({ status, reason }) => !status && reason === undefined)) {
      throw new UnconfirmedSigningError();
    }
    // The reason tells these items from those of other receipts.
    const items = outboxItems.map((item) => ({ ...item, reason: item.reason ?? '' }));
    return splitReceipt(items, isSuccessfulPayment);
  }
  const file = paymentsFileItems?.[0];
  if (!file) {
    return undefined;
  }
  if (isRejectedStatus(file.status)) {
    throw new RejectedSigningOperationError({
      signingOperationType: OUTBOX_BUNDLE,
      message: `Payments file has status: ${file.status}`,
    });
  }
  assertAuthorized(file);
  return { succeeded: [file], rejected: [] };
};
