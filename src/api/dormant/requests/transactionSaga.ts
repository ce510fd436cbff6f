import { all, call } from 'typed-redux-saga';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import { fetchTransactions } from './fetchTransactions';
import { FETCH_TRANSACTIONS_REQUEST } from './TransactionSagaActions';
import { updateLatestTransactionRequest } from './updateTransaction';

export default function* transactionSaga(context: ApiSagaContext) {
  yield* all([
    takeLatestApiRequest(FETCH_TRANSACTIONS_REQUEST, fetchTransactions, context),
    call(updateLatestTransactionRequest, context),
  ]);
}
