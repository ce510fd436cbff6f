import type { Action } from 'redux';
import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'typed-redux-saga';

/**
 * Keeps only the newest run, like `takeLatest`, but a run also answers for the requests whose runs
 * it cut off. Otherwise a background refresh that replaces the customer's own request, and then
 * fails silently, would leave the customer waiting for ever. The newest request comes last.
 */
export function* serveNewest<Request extends Action<string>>(
  type: Request['type'],
  serve: (requests: readonly Request[]) => Generator<unknown, void>,
) {
  let run: Task | undefined;
  let requests: Request[] = [];
  while (true) {
    const request: Request = yield* take<Request>(type);
    requests = run?.isRunning() ? [...requests, request] : [request];
    if (run) {
      yield* cancel(run);
    }
    run = yield* fork(serve, requests);
  }
}
