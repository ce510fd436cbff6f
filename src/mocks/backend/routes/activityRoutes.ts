import {
  getTransactionDetails,
  listCombinedPostings,
  listTransactions,
  updateReconciliationStatus,
  updateTransactionText,
} from '../activityReplies';
import {
  deleteFuturePayment,
  editFuturePayment,
  getFuturePaymentDetails,
  listFutureCombinedPostings,
  listFuturePayments,
} from '../futurePaymentReplies';
import type { MockRoute } from '../MockRoute';
import { getReservationDetails, listReservations } from '../reservationReplies';

export const activityRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_TRANSACTIONS', listTransactions],
  ['GET', 'GET_TRANSACTION_DETAILS', getTransactionDetails],
  ['POST', 'UPDATE_TRANSACTION_DETAILS', updateTransactionText],
  ['POST', 'LIST_FUTURE_PAYMENTS_V2', listFuturePayments],
  ['POST', 'LIST_FUTURE_PAYMENTS', listFuturePayments],
  ['POST', 'UPDATE_TRANSACTION_RECONCILIATION_STATUS', updateReconciliationStatus],
  ['GET', 'GET_TRANSACTION_RESERVATION_DETAILS', getReservationDetails],
  ['POST', 'LIST_TRANSACTION_RESERVATIONS', listReservations],
  ['PATCH', 'EDIT_FUTURE_GIRO_PAYMENT', editFuturePayment],
  ['PATCH', 'EDIT_FUTURE_AVTALE_GIRO', editFuturePayment],
  ['PATCH', 'EDIT_FUTURE_MONEY_TRANSFER', editFuturePayment],
  ['POST', 'LIST_FUTURE_PAYMENT_COMBINED_POSTINGS', listFutureCombinedPostings],
  ['POST', 'LIST_TRANSACTION_COMBINED_POSTINGS', listCombinedPostings],
  ['DELETE', 'DELETE_FUTURE_PAYMENT', deleteFuturePayment],
  ['POST', 'GET_FUTURE_PAYMENT_DETAILS', getFuturePaymentDetails, { delay: 2500 }],
];
