import { all, takeEvery } from 'typed-redux-saga';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import {
  type AccountSagaActions,
  FETCH_ACCOUNTS_REQUEST,
  UPDATE_ACCOUNT_AND_DETAILS,
  UPDATE_ACCOUNT_REQUEST,
} from './AccountSagaActions';
import { fetchCustomerAccounts } from './fetchCustomerAccounts';
import { updateAccount, updateAccountAndDetails } from './updateAccount';

export default function* accountEntitySaga(context: ApiSagaContext, enableTink: boolean) {
  function* fetchAccounts(
    _context: ApiSagaContext,
    { request }: ReturnType<typeof AccountSagaActions.fetchAccountsRequest>,
  ) {
    yield* fetchCustomerAccounts(context, request, enableTink);
  }
  yield* all([
    takeEveryApiRequest(FETCH_ACCOUNTS_REQUEST, fetchAccounts, context),
    takeEveryApiRequest(UPDATE_ACCOUNT_REQUEST, updateAccount, context),
    takeEvery(UPDATE_ACCOUNT_AND_DETAILS, updateAccountAndDetails),
  ]);
}
