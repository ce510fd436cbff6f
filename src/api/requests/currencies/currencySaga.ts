import { currenciesReducerActions } from '~/api/entities/currenciesReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { Currency } from '~/api/types/currencies';
import { createAction } from '~/base/createAction';

export const LIST_CURRENCIES_REQUEST = 'list-currencies/REQUEST';
export const LIST_CURRENCIES_SUCCESS = 'list-currencies/SUCCESS';
export const LIST_CURRENCIES_FAILURE = 'list-currencies/FAILURE';

export const CurrencySagaActions = {
  listCurrencies: (request: ApiRequest<object, readonly Currency[]>) =>
    createAction(LIST_CURRENCIES_REQUEST, { request }),
  listCurrenciesSuccess: (response: readonly Currency[]) =>
    createAction(LIST_CURRENCIES_SUCCESS, { response }),
  listCurrenciesFailed: (error: unknown) => createAction(LIST_CURRENCIES_FAILURE, { error }),
};

const listCurrencies = createApiWorker((vyxApi) => vyxApi.listCurrencies(), {
  updateActionCreator: (currencies) => currenciesReducerActions.add(currencies),
  successActionCreator: CurrencySagaActions.listCurrenciesSuccess,
  failedActionCreator: CurrencySagaActions.listCurrenciesFailed,
});

export default function* currencySaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(LIST_CURRENCIES_REQUEST, listCurrencies, context);
}
