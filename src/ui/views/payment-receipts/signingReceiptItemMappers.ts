import {
  OutboxPaymentStatus,
  type SigningExecutionResult,
  type SigningOperationReceiptItem,
  type SigningReceiptAccount,
} from '~/api/types/signing';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import type { useLookupErrorLabel } from '~/core/errors/useLookupErrorLabel';
import type { ReceiptItemTexts } from './ReceiptItem';

type Formats = Pick<I18n, 'formatCurrency' | 'formatGiroNumber' | 'formatAccountAndClearingNumber'>;

type StatusLabels = readonly LabelMapping[] | undefined;

/** The bank also calls an operation completed that it has refused, or gives it no status. */
const getStatus = ({ isSuccess, executionResult: { status } }: SigningOperationReceiptItem) =>
  isSuccess || (status && status !== OutboxPaymentStatus.COMPLETED)
    ? status
    : OutboxPaymentStatus.REJECTED;

/** Why the bank has refused an operation: it says so in one of several fields. */
const getReason = ({ error, reason, errorMessage }: SigningExecutionResult) =>
  error || reason || errorMessage;

const getCommonTexts = (
  item: SigningOperationReceiptItem,
  statusLabels: StatusLabels,
): ReceiptItemTexts => ({
  rightText: item.executionResult.from?.accountName,
  leftSubText: getLabelMapping(statusLabels, getStatus(item)),
});

export const paymentFileSigningOperationReceiptItemMapper = (
  item: SigningOperationReceiptItem,
): SigningExecutionResult => ({
  ...item.executionResult,
  status: getStatus(item),
  errorMessage: getReason(item.executionResult),
});

export const giroSigningOperationReceiptItemMapper = (
  formats: Formats,
  item: SigningOperationReceiptItem,
  statusLabels: StatusLabels,
): ReceiptItemTexts => {
  const { nativeAmount, giroNumber } = item.executionResult;
  return {
    ...getCommonTexts(item, statusLabels),
    leftText: formatMoney(formats, nativeAmount),
    // Swedish numbers are only written in parts when their giro system is known.
    rightSubText: giroNumber && (formats.formatGiroNumber({ giroNumber }) || giroNumber),
    errorMessage: getReason(item.executionResult),
  };
};

const formatReceiver = (
  { formatAccountAndClearingNumber }: Formats,
  { accountNumber, clearingNumber }: SigningReceiptAccount,
) => accountNumber && formatAccountAndClearingNumber(accountNumber, clearingNumber ?? '');

export const paymentSigningOperationReceiptItemMapper = (
  formats: Formats,
  item: SigningOperationReceiptItem,
  statusLabels: StatusLabels,
): ReceiptItemTexts => {
  const { nativeAmount, to } = item.executionResult;
  return {
    ...getCommonTexts(item, statusLabels),
    leftText: formatMoney(formats, nativeAmount),
    rightSubText: typeof to === 'string' ? to : formatReceiver(formats, to ?? {}),
    errorMessage: getReason(item.executionResult),
  };
};

export const paymentAgreementSigningOperationReceiptItemMapper = (
  item: SigningOperationReceiptItem,
  statusLabels: StatusLabels,
  lookupErrorLabel: ReturnType<typeof useLookupErrorLabel>,
): ReceiptItemTexts => {
  const { to, errorType, errorCode } = item.executionResult;
  return {
    ...getCommonTexts(item, statusLabels),
    leftText: typeof to === 'string' ? to : to?.accountName,
    rightSubText: item.type,
    errorMessage: (errorCode && lookupErrorLabel(errorCode)?.message) || errorType,
  };
};
