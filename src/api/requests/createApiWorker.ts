import type { Action } from 'redux';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import type { VyxApi } from '~/api/client/VyxApi';
import type { ApiRequestAction } from './ApiRequest';
import type { ApiSagaContext } from './ApiSagaContext';
import callApi from './callApi';
import type { OneOrMoreActions } from './putAll';

type Outcome<Payload, Result> = {
  /** Stores the result: before the success is announced, and before the sender has it. */
  readonly updateActionCreator?: (result: Result, payload: Payload) => OneOrMoreActions;
  readonly successActionCreator: (result: Result, payload: Payload) => Action | undefined;
  readonly failedActionCreator: (error: unknown) => OneOrMoreActions;
};

/** Answers a request with one call of the back end. */
export const createApiWorker = <Payload, Result>(
  backEndCall: (
    vyxApi: VyxApi,
    payload: Payload,
    requestConfig?: RequestConfiguration,
  ) => Promise<Result>,
  { updateActionCreator, successActionCreator, failedActionCreator }: Outcome<Payload, Result>,
) =>
  function* answerRequest(
    { vyxApi }: ApiSagaContext,
    { request }: ApiRequestAction<Payload, Result>,
  ) {
    const { payload, resolve, reject, requestConfig } = request;
    yield* callApi(() => backEndCall(vyxApi, payload, requestConfig), {
      updateActionCreator:
        updateActionCreator && ((result) => updateActionCreator(result, payload)),
      successActionCreator: (result) => successActionCreator(result, payload),
      failedActionCreator,
      resolve,
      reject,
    });
  };
