import type { Action } from 'redux';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';

/** The envelope in the field `request` of every action that asks a request routine for something. */
export type ApiRequest<Payload = unknown, Result = unknown> = {
  readonly payload: Payload;
  /** Absent, as `reject` is, when the sender does not wait. */
  readonly resolve?: (result: Result) => void;
  readonly reject?: (error: unknown) => void;
  /** For operations that take options per call, such as an upload's progress callback. */
  readonly requestConfig?: RequestConfiguration;
};

export type ApiRequestAction<Payload = unknown, Result = unknown> = Action & {
  readonly request: ApiRequest<Payload, Result>;
};

export type ApiRequestCreator<Payload, Result> = (
  request: ApiRequest<Payload, Result>,
) => ApiRequestAction<Payload, Result>;
