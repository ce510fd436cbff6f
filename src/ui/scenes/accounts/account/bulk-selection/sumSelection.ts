import type { FuturePayment } from '~/api/types/futurePayments';
import type { DecimalDescription } from '~/api/types/money';
import type { TarnTransaction, TransactionReservation } from '~/api/types/transactions';
import { isDefined } from '~/base/helpers/values';
import { getFuturePaymentAmount } from '~/ui/views/account-activity/futurePaymentItems';
import { getTransactionAmount } from '~/ui/views/account-activity/transactionItems';

/** The bank states a reservation in its own currency and in the account's. */
const getReservationAmount = (
  { accountAmount, nativeAmount }: TransactionReservation,
  currencyCode: string,
) =>
  accountAmount?.currencyCode === currencyCode && nativeAmount?.currencyCode !== currencyCode
    ? accountAmount
    : nativeAmount;

export type SelectableActivity = {
  transactions: readonly TarnTransaction[];
  futurePayments: readonly FuturePayment[];
  reservations: readonly TransactionReservation[];
  /** That of the account. */
  currencyCode: string;
};

/** Keeps its amount: a search or another month may take the row away before the sum is paid. */
export type SelectedRow = { readonly key: string; readonly amount?: DecimalDescription };

export const selectRow = (
  key: string,
  { transactions, futurePayments, reservations, currencyCode }: SelectableActivity,
): SelectedRow => {
  const [money] = [
    ...transactions
      .filter(({ transactionCombinedKey }) => transactionCombinedKey === key)
      .map(getTransactionAmount),
    ...futurePayments
      .filter(({ futurePaymentCombinedKey }) => futurePaymentCombinedKey === key)
      .map(getFuturePaymentAmount),
    ...reservations
      .filter(({ reservationCombinedKey }) => reservationCombinedKey === key)
      .map((reservation) => getReservationAmount(reservation, currencyCode)),
  ];
  return { key, amount: money?.amount };
};

/** What the selected rows come to. Nobody knows if the bank leaves out the amount of one. */
export const sumSelection = (rows: readonly SelectedRow[]): number | undefined => {
  const amounts = rows.map(({ amount }) => amount);
  if (!amounts.every(isDefined)) {
    return undefined;
  }
  // Whole numbers: fractions such as 0.1 don't add up.
  const decimals = Math.max(0, ...amounts.map(({ noOfDecimals }) => noOfDecimals));
  const sum = amounts.reduce(
    (total, { integerValue, noOfDecimals }) =>
      total + integerValue * 10 ** (decimals - noOfDecimals),
    0,
  );
  return sum / 10 ** decimals;
};
