import type { Task } from 'redux-saga';
import { all, call, cancel, fork, put, take } from 'typed-redux-saga';
import type { ApiRequestAction } from './ApiRequest';
import { ApiSagaActions } from './ApiSagaActions';
import type { ApiSagaContext } from './ApiSagaContext';
import { PromiseWrapperQueue } from './PromiseWrapperQueue';
import { type ApiRequestWorker, runApiRequest } from './takeEveryApiRequest';

/**
 * Nobody waits for this request, but senders whose runs it has cancelled do: they get its outcome,
 * and its failure is reported as that of any request without a sender.
 */
function* runForQueue<RequestAction extends ApiRequestAction<unknown, never>>(
  worker: ApiRequestWorker<RequestAction>,
  context: ApiSagaContext,
  action: RequestAction,
  queue: PromiseWrapperQueue,
) {
  const failures: unknown[] = [];
  const reject = (error: unknown) => {
    failures.push(error);
    queue.reject(error);
  };
  const request = { ...action.request, resolve: queue.resolve, reject };
  yield* call(runApiRequest<RequestAction>, worker, context, { ...action, request });
  yield* all(failures.map((error) => put(ApiSagaActions.unhandledError(error))));
}

/**
 * A new request of the type cancels the running one, whatever its payload, and every sender that
 * waits receives the newest outcome. New routines that change something take every request instead:
 * here, the first of two orders is reported with the result of the second.
 */
export default function* takeLatestApiRequest<
  RequestAction extends ApiRequestAction<unknown, never>,
>(
  requestType: RequestAction['type'],
  worker: ApiRequestWorker<RequestAction>,
  context: ApiSagaContext,
) {
  const queue = new PromiseWrapperQueue();
  let running: Task | undefined;
  while (true) {
    const action = yield* take<RequestAction>(requestType);
    // Some senders give no envelope.
    const { resolve, reject } = action.request ?? {};
    const isAwaited = Boolean(resolve || reject);
    if (isAwaited) {
      queue.add({ resolve, reject });
    }
    if (running) {
      yield* cancel(running);
    }
    if (!isAwaited && queue.queue.length > 0) {
      running = yield* fork(runForQueue<RequestAction>, worker, context, action, queue);
    } else {
      const request = {
        ...action.request,
        resolve: resolve && queue.resolve,
        reject: reject && queue.reject,
      };
      running = yield* fork(runApiRequest<RequestAction>, worker, context, { ...action, request });
    }
  }
}
