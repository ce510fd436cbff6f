import type { FuturePayment } from '~/api/types/futurePayments';
import type { DecimalDescription } from '~/api/types/money';
import type { TarnTransaction, TransactionReservation } from '~/api/types/transactions';
import { isDefined } from '~/base/helpers/values';
import { getFuturePaymentAmount } from '~/ui/views/account-activity/futurePaymentItems';
import { getTransactionAmount } from '~/ui/views/account-activity/transactionItems';

/** Whole numbers: fractions such as 0.1 don't add up. */
const sumAmounts = (amounts: readonly DecimalDescription[]): number => {
  const decimals = Math.max(0, ...amounts.map(({ noOfDecimals }) => noOfDecimals));
  const sum = amounts.reduce(
    (total, { integerValue, noOfDecimals }) =>
      total + integerValue * 10 ** (decimals - noOfDecimals),
    0,
  );
  return sum / 10 ** decimals;
};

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
  /** A search shows bookings only, and only these count. */
  isSearchActive: boolean;
};

/**
 * What the selected rows come to, as far as they are loaded. Nobody knows while the bank leaves out the
 * amount of one.
 */
export const sumSelection = (
  selectedKeys: readonly string[],
  { transactions, futurePayments, reservations, currencyCode, isSearchActive }: SelectableActivity,
): number | undefined => {
  const selected = new Set(selectedKeys);
  const booked = transactions
    .filter(({ transactionCombinedKey }) => selected.has(transactionCombinedKey))
    .map(getTransactionAmount);
  const others = [
    ...futurePayments
      .filter(({ futurePaymentCombinedKey }) => selected.has(futurePaymentCombinedKey))
      .map(getFuturePaymentAmount),
    ...reservations
      .filter(({ reservationCombinedKey }) => selected.has(reservationCombinedKey))
      .map((reservation) => getReservationAmount(reservation, currencyCode)),
  ];
  const amounts = [...booked, ...(isSearchActive ? [] : others)].map((money) => money?.amount);
  return amounts.every(isDefined) ? sumAmounts(amounts) : undefined;
};
