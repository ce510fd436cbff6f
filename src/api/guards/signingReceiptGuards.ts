import { SigningOperationReceiptItemType } from '~/api/types/enums';
import {
  type InternalTransferOutboxReceiptItem,
  type OutboxBundleReceiptItem,
  OutboxPaymentStatus,
  type PaymentsFileBundleReceiptItem,
  type ReceiptItem,
  type SigningBundleReceipt,
  type SigningOperationReceiptItem,
} from '~/api/types/signing';
import { hasKey, hasValue } from './plainValueGuards';

type With<K extends keyof OutboxBundleReceiptItem> = OutboxBundleReceiptItem &
  Required<Pick<OutboxBundleReceiptItem, K>>;

export const isInternalTransferOutboxReceiptItem = (
  item: ReceiptItem,
): item is InternalTransferOutboxReceiptItem =>
  'type' in item && item.type === 'internalTransferOutbox';

export const isPaymentsFileItem = (item: ReceiptItem): item is PaymentsFileBundleReceiptItem =>
  'paymentsFileKey' in item;

export const isOutboxBundleReceiptItem = (item: ReceiptItem): item is OutboxBundleReceiptItem =>
  hasKey(item, 'reason') && typeof item.reason === 'string';

const getStatus = (item: ReceiptItem) => {
  const outcome = 'executionResult' in item ? item.executionResult : item;
  return 'status' in outcome ? outcome.status : undefined;
};

/** This customer has signed, and somebody else still has to: nothing has been carried out yet. */
export const isHalfSigned = (item: ReceiptItem) =>
  getStatus(item) === OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING;

const unclearStatuses: readonly (string | undefined)[] = [
  OutboxPaymentStatus.UNKNOWN,
  OutboxPaymentStatus.NO_ANSWER_EXT,
  OutboxPaymentStatus.COMPLETED_W_ERROR,
];

/** Statuses of what may have been carried out, or not. */
export const isUnclearStatus = (status: string | undefined) => unclearStatuses.includes(status);

/** Of what the bank lists as refused: without a reason, such a status leaves open whether it is done. */
export const isInDoubt = (refused: ReceiptItem) => {
  if (!('executionResult' in refused)) {
    return false;
  }
  const { status, error, reason, errorMessage, errorCode } = refused.executionResult;
  return isUnclearStatus(status) && !(error || reason || errorMessage || errorCode);
};

/** Nothing was refused, and nobody else has to sign. */
export const isAllCarriedOut = ({ succeeded, rejected }: SigningBundleReceipt) =>
  rejected.length === 0 && !succeeded.some(isHalfSigned);

export const isOutboxBundleReciptItemMoneyTransfer = (
  item: OutboxBundleReceiptItem,
): item is With<'moneyTransfer'> => hasValue(item, 'moneyTransfer');

export const isOutboxBundleReciptItemGiroPayment = (
  item: OutboxBundleReceiptItem,
): item is With<'giroPayment'> => hasValue(item, 'giroPayment');

export const isOutboxBundleReciptItemForeignItem = (
  item: OutboxBundleReceiptItem,
): item is With<'foreignTransfer'> => hasValue(item, 'foreignTransfer');

const isOfType = (type: SigningOperationReceiptItemType) => (item: SigningOperationReceiptItem) =>
  item.type === type;

export const isGiroSigningOperationReceiptItem = isOfType(SigningOperationReceiptItemType.GIRO);
export const isPaymentFileSigningOperationReceiptItem = isOfType(
  SigningOperationReceiptItemType.PAYMENTFILE,
);
export const isMoneySigningOperationReceiptItem = isOfType(
  SigningOperationReceiptItemType.MONEYTRANSFER,
);
export const isBsPaymentAgreementReceiptItem = isOfType(SigningOperationReceiptItemType.BS);
export const isAutoGiroPaymentAgreementReceiptItem = isOfType(
  SigningOperationReceiptItemType.AUTOGIRO,
);
export const isAvtalegiroPaymentAgreementReceiptItem = isOfType(
  SigningOperationReceiptItemType.AVTALEGIRO,
);
export const isForeignTransferSigningOperationReceiptItem = isOfType(
  SigningOperationReceiptItemType.FOREIGN_TRANSFER,
);
export const isPayFromAbroadOperationReceiptItem = isOfType(
  SigningOperationReceiptItemType.PAY_FROM_ACCOUNT_BROAD,
);
export const isTakeHomeFromAbroadOperationReceiptItem = isOfType(
  SigningOperationReceiptItemType.TAKE_HOME_FROM_ACCOUNT_ABOARD,
);
