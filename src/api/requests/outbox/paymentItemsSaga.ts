import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';

export const DELETE_PAYMENT_ITEM_SUCCESS = 'payment-items-saga/DELETE_PAYMENT_ITEMS_SUCCESS';

export default function* paymentItemsSaga(_context: ApiSagaContext) {}
