import { bankDaysActions } from '~/api/dormant/entities/bankDaysReducer';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import type { ListBankDaysPayload, ListBankDaysResponse } from '~/api/types/payments';
import { createAction } from '~/base/createAction';

export const LIST_BANK_DAYS_REQUEST = 'bank-days/LIST_BANK_DAYS_REQUEST';
export const LIST_BANK_DAYS_SUCCESS = 'bank-days/LIST_BANK_DAYS_SUCCESS';
export const LIST_BANK_DAYS_FAILURE = 'bank-days/LIST_BANK_DAYS_FAILURE';

export const BankDaysSagaActions = {
  listBankDays: (request: ApiRequest<ListBankDaysPayload, ListBankDaysResponse>) =>
    createAction(LIST_BANK_DAYS_REQUEST, { request }),
  listBankDaysSuccess: (response: ListBankDaysResponse) =>
    createAction(LIST_BANK_DAYS_SUCCESS, { response }),
  listBankDaysFailed: (error: unknown) => createAction(LIST_BANK_DAYS_FAILURE, { error }),
};

const listBankDays = createApiWorker(
  (vyxApi, payload: ListBankDaysPayload) => vyxApi.listBankDays(payload),
  {
    updateActionCreator: ({ listBankDaysResponse }) =>
      bankDaysActions.add(listBankDaysResponse?.bankDaysList ?? []),
    successActionCreator: BankDaysSagaActions.listBankDaysSuccess,
    failedActionCreator: BankDaysSagaActions.listBankDaysFailed,
  },
);

export default function* bankDaysSaga(context: ApiSagaContext) {
  yield* takeLatestApiRequest(LIST_BANK_DAYS_REQUEST, listBankDays, context);
}
