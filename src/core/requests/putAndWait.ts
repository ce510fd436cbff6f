import type { Dispatch } from 'redux';
import { call, put } from 'typed-redux-saga';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import type { ApiRequestCreator } from '~/api/requests/ApiRequest';
import { type OneOrMoreActions, putAll } from '~/api/requests/putAll';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  ErrorHandlerActions,
} from '~/core/errors/ErrorHandlerActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';

type CatchErrorOptions = {
  readonly actionOnError?: OneOrMoreActions;
  readonly errorConfig?: ErrorConfig | ErrorConfigFactory;
  /** The caller hears of the failure too, after it has been reported. */
  readonly throwError?: boolean;
};

export const PUT_AND_CATCH_SUPRESS: CatchErrorOptions = { errorConfig: SUPPRESS_ERROR_CONFIG };

const newPromise = <Result>() => {
  let resolve: (result: Result) => void = () => {};
  let reject: (error: unknown) => void = () => {};
  const promise = new Promise<Result>((resolvePromise, rejectPromise) => {
    resolve = resolvePromise;
    reject = rejectPromise;
  });
  return { promise, resolve, reject };
};

function* putAsPromise<Payload, Result>(
  createRequest: ApiRequestCreator<Payload, Result>,
  payload: Payload,
  requestConfig: RequestConfiguration = {},
) {
  const { promise, resolve, reject } = newPromise<Result>();
  yield* put(createRequest({ resolve, reject, payload, requestConfig }));
  return yield* call(() => promise);
}

/** Sends a request from a routine and gives its result; a failure is the caller's alone. */
export function* putAndWait<Payload, Result>(
  createRequest: ApiRequestCreator<Payload, Result>,
  payload: Payload,
) {
  return yield* putAsPromise(createRequest, payload);
}

/** Sends a request from a routine that goes on, without a result, when it fails: the customer is told. */
export function* putAndCatchError<Payload, Result>(
  createRequest: ApiRequestCreator<Payload, Result>,
  payload: Payload,
  { actionOnError, errorConfig, throwError }: CatchErrorOptions = {
    errorConfig: { suppress: false },
  },
  requestConfig?: RequestConfiguration,
) {
  try {
    return yield* putAsPromise(createRequest, payload, requestConfig);
  } catch (error) {
    if (actionOnError) {
      yield* putAll(actionOnError);
    }
    yield* put(ErrorHandlerActions.throwError(error, errorConfig));
    if (throwError) {
      throw error;
    }
    return undefined;
  }
}

/** Sends a request from outside the routines; a failure is reported, and thrown to the caller too. */
export const dispatchAndCatchError = async <Payload, Result>(
  dispatch: Dispatch,
  createRequest: ApiRequestCreator<Payload, Result>,
  payload: Payload,
  errorConfig?: ErrorConfig | ErrorConfigFactory,
  requestConfig?: RequestConfiguration,
): Promise<Result> => {
  const { promise, resolve, reject } = newPromise<Result>();
  dispatch(createRequest({ payload, resolve, reject, requestConfig }));
  try {
    return await promise;
  } catch (error) {
    dispatch(ErrorHandlerActions.throwError(error, errorConfig));
    throw error;
  }
};
