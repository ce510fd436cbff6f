/*
 * Gives future payments and reservations their texts, amounts and balances. The items come in from
 * the caller and are copied, not changed. Amounts have to be in place before balances, because
 * addBalances sums what the payments already carry, as planPayments sets it. Each call opens the
 * account anew, so no running balance survives from one call to the next.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  FuturePaymentPermissions,
  FuturePaymentType,
} from '~/api/types/futurePayments';
import type { TransactionReservation } from '~/api/types/transactions';
import { dateUtc } from '~/base/helpers/dates';
import { findAccount } from '~/mocks/customer/accounts';
import { money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { collectedPayments, collection, type Entry } from './transactionHistory';

/**
 * An entry is a text with its lowest and highest amount, in that order. Money going out is
 * negative, so -2400 stands before -800.
 */
const reservedEntries: readonly Entry[] = [
  ['Hotel', -2400, -800],
  ['Billeje', -1800, -600],
  ['Benzin', -700, -300],
  ['Restaurant', -900, -150],
];

/**
 * The record has to be complete: a payment type without entries here does not compile.
 */
const entries: Readonly<Record<FuturePaymentType, readonly Entry[]>> = {
  [FuturePaymentType.SCHEDULED_PAYMENT]: [
    ['Tandlæge', -1900, -600],
    ['Håndværker', -9500, -1500],
    ['Ferieophold', -7000, -3000],
  ],
  [FuturePaymentType.REGULAR_PAYMENT]: [
    ['Opsparing', -3000, -1000],
    ['Lommepenge', -300, -100],
  ],
  [FuturePaymentType.BS_AGREEMENT]: [
    ['Forsikring', -900, -300],
    ['Telefon og internet', -399, -149],
  ],
  [FuturePaymentType.AUTO_GIRO]: [
    ['Fitness', -349, -199],
    ['Avis', -399, -199],
  ],
  [FuturePaymentType.REPEATING_PENSION]: [['Pensionsopsparing', -3500, -1000]],
  [FuturePaymentType.RESERVATION]: reservedEntries,
  [FuturePaymentType.UNKNOWN]: [
    ['Kontingent', -350, -100],
    ['Feriepenge', 500, 6000],
  ],
};

const PAYMENTS_PER_COLLECTION = 6;
const DAYS_RESERVED = 7;

/**
 * Returns a new object at each call, so callers can add to its balance without touching the
 * account itself. An unknown account counts as number 0 with a balance of 0.
 */
const openAccount = (accountCombinedKey: string) => {
  const account = findAccount(accountCombinedKey);
  return {
    fake: createFakerInstance(Number(account?.accountNumber ?? 0)),
    balance: account?.accountBalance.balance.decimalValue ?? 0,
  };
};

/**
 * Account, native and original amount are all the same, so no exchange between currencies shows.
 */
const withValue = (payment: FuturePayment, paymentText: string, value: number): FuturePayment => {
  const amount = money(value, getLocalCurrency());
  return {
    ...payment,
    paymentText,
    accountAmount: amount,
    nativeAmount: amount,
    originalAmount: amount,
  };
};

/** Every payment says what it is for. */
export const planPayments = (
  payments: readonly FuturePayment[],
  accountCombinedKey: string,
): FuturePayment[] => {
  const { fake } = openAccount(accountCombinedKey);
  return payments.map((payment, index) => {
    // Every sixth payment is a collection: those at index 5, 11, 17 and so on. A list of fewer
    // than six has none.
    const isCombinedPosting = index % PAYMENTS_PER_COLLECTION === PAYMENTS_PER_COLLECTION - 1;
    const [text, lowest, highest] = isCombinedPosting
      ? collection
      : fake.pick(entries[payment.paymentType])!;
    // The fields of a collection come last because they must replace the payment's own type and
    // permissions. It can only be viewed.
    return {
      ...withValue(payment, text, fake.decimal(lowest, highest)),
      isCombinedPosting,
      ...(isCombinedPosting && {
        paymentType: FuturePaymentType.SCHEDULED_PAYMENT,
        scheduledPaymentType: FutureScheduledPaymentDetailsType.COMBINED_POSTING,
        permissions: [FuturePaymentPermissions.VIEW],
      }),
    };
  });
};

/** What each payment leaves on the account, if those before it are made. */
export const addBalances = (
  payments: readonly FuturePayment[],
  accountCombinedKey: string,
): FuturePayment[] => {
  const account = openAccount(accountCombinedKey);
  return payments.map((payment) => {
    // The order of the payments matters: from 1000, amounts of -300 and 500 give balances of 700
    // and 1200. The running sum itself stays unrounded, and only the balance shown is rounded to
    // two decimals, which hides floating-point residue as in 0.1 + 0.2.
    account.balance += payment.accountAmount.amount.decimalValue;
    const accountBalance = money(Number(account.balance.toFixed(2)), getLocalCurrency());
    return { ...payment, accountBalance };
  });
};

/** The payments that one future payment stands for. */
export const planCollectedPayments = (payment: FuturePayment): FuturePayment[] =>
  collectedPayments.map(([text, value], index) => ({
    ...withValue(payment, text, value),
    futurePaymentCombinedKey: `${payment.futurePaymentCombinedKey}-${index}`,
    scheduledPaymentType: FutureScheduledPaymentDetailsType.SCHEDULED_PAYMENT,
    isCombinedPosting: false,
  }));

/** On top of what is booked: the lowest key belongs to the latest. */
export const planReservations = (
  reservations: readonly TransactionReservation[],
  accountCombinedKey: string,
): TransactionReservation[] => {
  const account = openAccount(accountCombinedKey);
  return reservations.map((reservation, index) => {
    const [text, lowest, highest] = account.fake.pick(reservedEntries)!;
    const amount = money(account.fake.decimal(lowest, highest), CurrencyCode.NOK);
    // The list runs from the earliest to the latest. Of three reservations, the first gets 2 and
    // the last 0, so the first was made two days ago and expires in five days, while the last was
    // made today and expires in seven.
    const daysAgo = reservations.length - 1 - index;
    // Added before the balance is written below, so each reservation shows what is left after it.
    account.balance += amount.amount.decimalValue;
    return {
      ...reservation,
      paymentText: text,
      accountAmount: amount,
      nativeAmount: amount,
      originalAmount: amount,
      accountBalance: money(account.balance, CurrencyCode.NOK),
      creationDate: dateUtc().subtract(daysAgo, 'day').format('YYYY-MM-DD'),
      expirationDate: dateUtc()
        .add(DAYS_RESERVED - daysAgo, 'day')
        .format('YYYY-MM-DD'),
      sortingKey: daysAgo,
    };
  });
};
