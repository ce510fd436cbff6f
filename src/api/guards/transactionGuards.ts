import type { GiroData } from '~/api/types/giro';
import type { TinkTransaction, TinkTransactionDetail } from '~/api/types/tink';
import type {
  TarnTransaction,
  TransactionDetail,
  TransactionReservation,
} from '~/api/types/transactions';
import { hasValue } from './plainValueGuards';

type With<T, K extends keyof T> = T & Required<Pick<T, K>>;

export const isTinkTransaction = (transaction: object): transaction is TinkTransaction =>
  hasValue(transaction, 'id');

export const isTarnTransaction = (transaction: object): transaction is TarnTransaction =>
  !hasValue(transaction, 'id');

export const isTransactionReservation = (element: object): element is TransactionReservation =>
  hasValue(element, 'reservationCombinedKey');

export const isCreditCardTransaction = (
  transaction: object,
): transaction is With<TarnTransaction, 'cardDetails'> => hasValue(transaction, 'cardDetails');

export const isTransactionDetail = (
  activity: object,
): activity is TransactionDetail | TinkTransactionDetail => hasValue(activity, 'commonData');

export const isTinkTransactionDetail = (
  activity: object | undefined,
): activity is TinkTransactionDetail =>
  hasValue(activity, 'commonData') && hasValue(activity.commonData, 'id');

/** Known by its value date; but the bank may leave out any date. */
export const isTarnTransactionDetail = (activity: object): activity is TransactionDetail =>
  isTransactionDetail(activity) &&
  (hasValue(activity.commonData, 'valueDate') || !isTinkTransactionDetail(activity));

export const isCreditCardTransactionDetails = (
  detail: TransactionDetail,
): detail is With<TransactionDetail, 'cardData'> => hasValue(detail, 'cardData');

export const isForeignTransactionDetail = (
  detail: TransactionDetail,
): detail is With<TransactionDetail, 'foreignTransferData'> =>
  hasValue(detail, 'foreignTransferData');

export const isGiroTransactionDetail = (
  detail: TransactionDetail,
): detail is TransactionDetail & { readonly giroData: GiroData } =>
  hasValue(detail, 'giroData') && hasValue(detail.giroData, 'giroNumber');

export const isPbsTransactionDetail = (
  detail: TransactionDetail,
): detail is With<TransactionDetail, 'pbsData'> => hasValue(detail, 'pbsData');
