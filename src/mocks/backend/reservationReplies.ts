import type { TransactionReservation } from '~/api/types/transactions';
import { findAccount } from '~/mocks/customer/accounts';
import {
  getTransactionReservationDetailsResponseStub,
  listTransactionReservationsResponseStub,
} from '~/mocks/stubs/transactions/transactionReservations';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { planReservations } from './plannedPayments';
import { readFromUrl } from './readFromUrl';

const listed = new Map<string, TransactionReservation>();

export const listReservations: MakeReply = () =>
  replyFromRequest((input: { readonly accountCombinedKey: string }) => {
    const reply = listTransactionReservationsResponseStub(input);
    const reservations = planReservations(reply.reservations, input.accountCombinedKey);
    for (const reservation of reservations) {
      listed.set(reservation.reservationCombinedKey, reservation);
    }
    return { reservations };
  });

export const getReservationDetails: MakeReply = () =>
  replyFromRequest((_, request) => {
    const details = getTransactionReservationDetailsResponseStub();
    const reservation = listed.get(
      readFromUrl(request, 'GET_TRANSACTION_RESERVATION_DETAILS', '[RESERVATION_COMBINED_KEY]'),
    );
    if (!reservation) {
      return details;
    }
    const { paymentText, originalAmount, nativeAmount, creationDate, expirationDate } = reservation;
    const debitorAccount = findAccount(reservation.accountCombinedKey);
    const known = { originalAmount, nativeAmount, creationDate, expirationDate, debitorAccount };
    return { ...details, ...known, transactionText: paymentText };
  });
