import { all, call } from 'typed-redux-saga';
import { paymentItemsReducerActions } from '~/api/dormant/entities/paymentItemsReducer';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import { createApiWorker } from '~/api/requests/createApiWorker';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import {
  DeletePaymentItemStatus,
  type DeletePaymentItemsPayload,
  type DeletePaymentItemsResponse,
  type ListPaymentItemsPayload,
  type ListPaymentItemsResponse,
} from '~/api/types/paymentItems';
import { assertExists } from '~/base/assertExists';
import { createAction } from '~/base/createAction';

export const LIST_PAYMENT_ITEMS_REQUEST = 'payment-items-saga/LIST_PAYMENT_ITEMS_REQUEST';
export const LIST_PAYMENT_ITEMS_SUCCESS = 'payment-items-saga/LIST_PAYMENT_ITEMS_SUCCESS';
export const LIST_PAYMENT_ITEMS_FAILURE = 'payment-items-saga/LIST_PAYMENT_ITEMS_FAILURE';
export const DELETE_PAYMENT_ITEM_REQUEST = 'payment-items-saga/DELETE_PAYMENT_ITEMS_REQUEST';
export const DELETE_PAYMENT_ITEM_SUCCESS = 'payment-items-saga/DELETE_PAYMENT_ITEMS_SUCCESS';
export const DELETE_PAYMENT_ITEM_FAILURE = 'payment-items-saga/DELETE_PAYMENT_ITEMS_FAILURE';

export const PaymentItemsSagaActions = {
  listPaymentItems: (request: ApiRequest<ListPaymentItemsPayload, ListPaymentItemsResponse>) =>
    createAction(LIST_PAYMENT_ITEMS_REQUEST, { request }),
  listPaymentItemsSuccess: (response: ListPaymentItemsResponse) =>
    createAction(LIST_PAYMENT_ITEMS_SUCCESS, { response }),
  listPaymentItemsFailed: (error: unknown) => createAction(LIST_PAYMENT_ITEMS_FAILURE, { error }),
  deletePaymentItem: (request: ApiRequest<DeletePaymentItemsPayload, DeletePaymentItemsResponse>) =>
    createAction(DELETE_PAYMENT_ITEM_REQUEST, { request }),
  deletePaymentItemsSuccess: () => createAction(DELETE_PAYMENT_ITEM_SUCCESS),
  deletePaymentItemsFailed: (error: unknown) =>
    createAction(DELETE_PAYMENT_ITEM_FAILURE, { error }),
};

const listPaymentItems = createApiWorker(
  (vyxApi, payload: ListPaymentItemsPayload) => vyxApi.listPaymentItems(payload),
  {
    updateActionCreator: ({ items }, payload) =>
      paymentItemsReducerActions.add(items ?? [], payload),
    successActionCreator: PaymentItemsSagaActions.listPaymentItemsSuccess,
    failedActionCreator: PaymentItemsSagaActions.listPaymentItemsFailed,
  },
);

function* deletePaymentItem(
  { vyxApi, queryClient }: ApiSagaContext,
  { request }: ReturnType<typeof PaymentItemsSagaActions.deletePaymentItem>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => vyxApi.deletePaymentItems(payload), {
    updateActionCreator: ({ items }) =>
      assertExists(items)
        .filter(({ status }) => status === DeletePaymentItemStatus.SUCCESS)
        .map(({ paymentItemCombinedKey }) =>
          paymentItemsReducerActions.delete(paymentItemCombinedKey),
        ),
    successActionCreator: PaymentItemsSagaActions.deletePaymentItemsSuccess,
    failedActionCreator: PaymentItemsSagaActions.deletePaymentItemsFailed,
    resolve,
    reject,
  });
  yield* call([queryClient, queryClient.invalidateQueries], {
    queryKey: [notificationsCountQueryCategory],
  });
}

export default function* paymentItemsSaga(context: ApiSagaContext) {
  yield* all([
    takeLatestApiRequest(LIST_PAYMENT_ITEMS_REQUEST, listPaymentItems, context),
    takeEveryApiRequest(DELETE_PAYMENT_ITEM_REQUEST, deletePaymentItem, context),
  ]);
}
