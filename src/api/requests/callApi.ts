import type { Action } from 'redux';
import type { Effect } from 'redux-saga/effects';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { ApiSagaActions } from './ApiSagaActions';
import { type OneOrMoreActions, putAll } from './putAll';

/** `() => vyxApi.operation(payload)`, or a routine that makes several calls. */
export type BackEndCall<Result> = (() => Promise<Result>) | (() => SagaGenerator<Result, Effect>);

type CallApiOptions<Result> = {
  /** Stores the result: before the success is announced, and before the sender has it. */
  readonly updateActionCreator?: (result: Result) => OneOrMoreActions;
  readonly successActionCreator: (result: Result) => Action | undefined;
  readonly failedActionCreator: (error: unknown) => OneOrMoreActions;
  readonly resolve?: (result: Result) => void;
  readonly reject?: (error: unknown) => void;
};

export function* performApiRequest<Result>(
  backEndCall: BackEndCall<Result>,
  {
    updateActionCreator,
    successActionCreator,
    failedActionCreator,
    resolve,
    reject,
  }: CallApiOptions<Result>,
) {
  try {
    const result = yield* call(backEndCall);
    if (updateActionCreator) {
      yield* putAll(updateActionCreator(result));
    }
    const success = successActionCreator(result);
    if (success) {
      yield* put(success);
    }
    resolve?.(result);
  } catch (error) {
    yield* putAll(failedActionCreator(error));
    if (reject) {
      reject(error);
    } else {
      yield* put(ApiSagaActions.unhandledError(error));
    }
  }
}

/** The one step of a worker that calls the back end and reports the outcome. */
const callApi = <Result>(backEndCall: BackEndCall<Result>, options: CallApiOptions<Result>) =>
  call(performApiRequest<Result>, backEndCall, options);

export default callApi;
