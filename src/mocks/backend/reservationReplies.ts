/*
 * Lists what is reserved on an account, with the balance that each reservation leaves, and gives
 * the details of a single one. Both replies read the same reservations and share the code for
 * amounts and dates, so these agree between list and details. The list is worked out from the
 * earliest to the latest, because each balance builds on the one before.
 */
import type {
  ListTransactionReservationsResponse,
  TransactionReservationDetails,
} from '~/api/types/transactions';
import { TransactionReservationPermissions } from '~/api/types/transactions';
import { dateUtc } from '~/base/helpers/dates';
import { findAccount, getAccounts } from '~/mocks/customer/accounts';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { addAmounts, type DatedMovement } from '~/mocks/customer/movements';
import { getReservations } from '~/mocks/customer/reservations';
import { money } from '~/mocks/stubs/kit/amounts';
import { getTransactionReservationDetailsResponseStub } from '~/mocks/stubs/transactions/transactionReservations';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { toNamedAccount } from './transactionDetails';

/**
 * Counted from the reservation's own date, not from today: one made on the 3rd expires on the
 * 10th.
 */
const DAYS_RESERVED = 7;

const describe = ({ date, value }: DatedMovement) => {
  const amount = money(value, getDemoCustomer().currency);
  return {
    originalAmount: amount,
    nativeAmount: amount,
    creationDate: date,
    expirationDate: dateUtc(date).add(DAYS_RESERVED, 'day').format('YYYY-MM-DD'),
  };
};

/** On top of what is booked: the lowest sorting key belongs to the latest. */
export const listReservations: MakeReply = () =>
  replyFromRequest(
    ({
      accountCombinedKey,
    }: {
      readonly accountCombinedKey: string;
    }): ListTransactionReservationsResponse => {
      const { currency } = getDemoCustomer();
      // An unknown account starts from 0.
      let balance = findAccount(accountCombinedKey)?.accountBalance.balance.decimalValue ?? 0;
      // Copied first, because reverse() works in place and would turn round the very list that
      // getReservations hands out.
      const fromEarliest = [...getReservations(accountCombinedKey)].reverse();
      return {
        reservations: fromEarliest.map((reservation, index) => {
          // The running balance relies on map going from the earliest on. With 1000 booked and
          // reservations of -200 and then -50, the balances are 800 and 750 and the sorting keys 2
          // and 1.
          balance = addAmounts(balance, reservation.value);
          return {
            ...describe(reservation),
            accountCombinedKey,
            reservationCombinedKey: reservation.key,
            accountAmount: money(reservation.value, currency),
            accountBalance: money(balance, currency),
            paymentText: reservation.text,
            permissions: [TransactionReservationPermissions.VIEW],
            sortingKey: fromEarliest.length - index,
          };
        }),
      };
    },
  );

export const getReservationDetails: MakeReply = () =>
  replyFromRequest((_, request): TransactionReservationDetails => {
    const key = readFromUrl(
      request,
      'GET_TRANSACTION_RESERVATION_DETAILS',
      '[RESERVATION_COMBINED_KEY]',
    );
    // The first client lends its account as the other party, but the name shown is replaced by the
    // reservation's text.
    const [client] = getDemoCustomer().contacts.clients;
    // The request brings only the reservation's key, so the accounts are searched in turn, and the
    // one that holds it becomes the debitor.
    for (const debitorAccount of getAccounts()) {
      const reservation = getReservations(debitorAccount.accountCombinedKey).find(
        (candidate) => candidate.key === key,
      );
      if (reservation) {
        return {
          ...describe(reservation),
          transactionText: reservation.text,
          debitorAccount,
          creditorAccount: { ...toNamedAccount(client), accountName: reservation.text },
        };
      }
    }
    // A key that no account holds gets the stub's details instead of an error.
    return getTransactionReservationDetailsResponseStub();
  });
