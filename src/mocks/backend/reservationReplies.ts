import type {
  ListTransactionReservationsResponse,
  TransactionReservation,
  TransactionReservationDetails,
} from '~/api/types/transactions';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { callStub, type MakeReply } from './stubReplies';

const listed = new Map<string, TransactionReservation>();

export const listReservations: MakeReply = () =>
  replyFromRequest((input) => {
    const reply = callStub<ListTransactionReservationsResponse>(
      'listTransactionReservationsResponseStub',
      input,
    );
    for (const reservation of reply.reservations) {
      listed.set(reservation.reservationCombinedKey, reservation);
    }
    return reply;
  });

export const getReservationDetails: MakeReply = () =>
  replyFromRequest((_, request) => {
    const details = callStub<TransactionReservationDetails>(
      'getTransactionReservationDetailsResponseStub',
    );
    const reservation = listed.get(
      readFromUrl(request, 'GET_TRANSACTION_RESERVATION_DETAILS', '[RESERVATION_COMBINED_KEY]'),
    );
    if (!reservation) {
      return details;
    }
    const { paymentText, originalAmount, nativeAmount, creationDate, expirationDate } = reservation;
    const known = { originalAmount, nativeAmount, creationDate, expirationDate };
    return { ...details, ...known, transactionText: paymentText };
  });
