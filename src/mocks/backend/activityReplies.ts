import {
  AccountDebitCreditTimePeriod,
  type ListAccountsDebitCreditAmountsPayload,
  type ListAccountsDebitCreditAmountsResponse,
} from '~/api/types/accounts';
import type {
  ListTransactionCombinedPostingsPayload,
  ListTransactionsPayload,
  UpdateTransactionReconciliationStatusPayload,
} from '~/api/types/transactions';
import { dateUtc } from '~/base/helpers/dates';
import { findBooking, getBookings, getCollectedBookings } from '~/mocks/customer/bookings';
import { addAmounts } from '~/mocks/customer/movements';
import { amount } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import {
  listCombinedPostingsResponseStub,
  updateTransactionReconciliationStatusResponseStub,
} from '~/mocks/stubs/transactions/combinedPostings';
import { transactionDetailStub } from '~/mocks/stubs/transactions/transactionDetailStub';
import { createTransactionsReply } from './createTransactionsReply';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { describeBooking } from './transactionDetails';

const listBooked = (accountCombinedKey: string) =>
  getBookings(accountCombinedKey).map(({ transaction }) => transaction);

export const listTransactions: MakeReply = () =>
  replyFromRequest((payload: ListTransactionsPayload) =>
    createTransactionsReply(listBooked(payload.accountCombinedKey))(payload),
  );

export const listCombinedPostings: MakeReply = () =>
  replyFromRequest((input: ListTransactionCombinedPostingsPayload) => {
    const booking = getBookings(input.accountCombinedKey).find(
      ({ transaction }) =>
        transaction.combinedPostingIdentifier === input.combinedPostingIdentifier,
    );
    return booking
      ? {
          combinedPostings: getCollectedBookings(booking).map(({ transaction }) => ({
            ...transaction,
            id: transaction.transactionCombinedKey,
            postingAmount: transaction.transactionAmount,
          })),
        }
      : listCombinedPostingsResponseStub(input);
  });

/** Another key may mean another kind of transaction. */
const describeUnknown = (transactionCombinedKey: string) => {
  const fake = createFakerInstance(Number.parseInt(transactionCombinedKey, 36) || 0);
  const details = transactionDetailStub({}, fake);
  return { ...details, commonData: { ...details.commonData, transactionCombinedKey } };
};

export const getTransactionDetails: MakeReply = () =>
  replyFromRequest((_, request) => {
    const key = readFromUrl(request, 'GET_TRANSACTION_DETAILS', '[TRANSACTIONCOMBINEDKEY]');
    const booking = findBooking(key);
    return booking ? describeBooking(booking) : describeUnknown(key);
  });

type TextUpdate = {
  readonly updateTransactionDetailsRequest: {
    readonly transactionCombinedKey: string;
    readonly transactionText: string;
  };
};

export const updateTransactionText: MakeReply = () =>
  replyFromRequest(({ updateTransactionDetailsRequest: request }: TextUpdate) => {
    const booking = findBooking(request.transactionCombinedKey);
    if (booking) {
      booking.transaction.customizedText = request.transactionText;
    }
    return {};
  });

export const updateReconciliationStatus: MakeReply = () =>
  replyFromRequest((input: UpdateTransactionReconciliationStatusPayload) => {
    const booking = findBooking(input.transactionCombinedKey);
    if (booking) {
      booking.transaction.isReconciled = input.reconciled;
    }
    return updateTransactionReconciliationStatusResponseStub();
  });

const sumBetween = (accountCombinedKey: string, startDate: string, endDate: string) => {
  const values = listBooked(accountCombinedKey)
    .filter(({ bookingDate }) => bookingDate >= startDate && bookingDate <= endDate)
    .map(({ transactionAmount }) => transactionAmount?.amount?.decimalValue ?? 0);
  return {
    creditAmount: amount(addAmounts(...values.filter((value) => value > 0))),
    debitAmount: amount(-addAmounts(...values.filter((value) => value < 0))),
  };
};

const { LAST_WEEK, YESTERDAY, TODAY } = AccountDebitCreditTimePeriod;
const DAYS_OF_WEEK = 7;

/** What came in and went out; of several intervals, only the first is answered. */
export const listDebitCreditAmounts: MakeReply = () =>
  replyFromRequest(
    ({
      accounts,
      dateIntervalList,
    }: ListAccountsDebitCreditAmountsPayload): ListAccountsDebitCreditAmountsResponse => {
      const daysAgo = (days: number) => dateUtc().subtract(days, 'day').format('YYYY-MM-DD');
      const [dateInterval] = dateIntervalList ?? [];
      return {
        accountList: accounts.map((accountCombinedKey) => ({
          accountCombinedKey,
          debitCreditList: dateInterval
            ? [
                {
                  ...sumBetween(accountCombinedKey, dateInterval.startDate, dateInterval.endDate),
                  dateInterval,
                },
              ]
            : [
                {
                  ...sumBetween(accountCombinedKey, daysAgo(DAYS_OF_WEEK), daysAgo(0)),
                  timePeriod: LAST_WEEK,
                },
                {
                  ...sumBetween(accountCombinedKey, daysAgo(1), daysAgo(1)),
                  timePeriod: YESTERDAY,
                },
                { ...sumBetween(accountCombinedKey, daysAgo(0), daysAgo(0)), timePeriod: TODAY },
              ],
        })),
      };
    },
  );
