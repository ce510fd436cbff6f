import { call, put, takeEvery } from 'typed-redux-saga';
import type { ApiRequestAction } from './ApiRequest';
import { ApiSagaActions } from './ApiSagaActions';
import type { ApiSagaContext } from './ApiSagaContext';

export type ApiRequestWorker<RequestAction extends ApiRequestAction<unknown, never>> = (
  context: ApiSagaContext,
  action: RequestAction,
) => Generator<unknown, unknown, never>;

/** What a worker throws itself would end all routines of the app: it fails its request instead. */
export function* runApiRequest<RequestAction extends ApiRequestAction<unknown, never>>(
  worker: ApiRequestWorker<RequestAction>,
  context: ApiSagaContext,
  action: RequestAction,
) {
  try {
    yield* call(worker, context, action);
  } catch (error) {
    if (action.request.reject) {
      action.request.reject(error);
    } else {
      yield* put(ApiSagaActions.unhandledError(error));
    }
  }
}

/** Runs every request of the type in a task of its own, each with its own outcome. */
export default function* takeEveryApiRequest<
  RequestAction extends ApiRequestAction<unknown, never>,
>(
  requestType: RequestAction['type'],
  worker: ApiRequestWorker<RequestAction>,
  context: ApiSagaContext,
) {
  yield* takeEvery<RequestAction>(requestType, function* (action) {
    yield* call(runApiRequest<RequestAction>, worker, context, action);
  });
}
