import { createAction } from '~/base/createAction';

const UNHANDLED_ERROR = 'api-saga-actions/UNHANDLED_ERROR';

export const ApiSagaActions = {
  UNHANDLED_ERROR,
  /** For the failure of a request that nobody waits for. */
  unhandledError: (error: unknown) => createAction(UNHANDLED_ERROR, { error }),
} as const;
