import { createAction } from '~/app/store/createAction';

const THROW_ERROR = 'errorHandlerSaga/THROW_ERROR';

/** Hands an error to the error-handling flow, which tracks it and tells the user. */
export const ErrorHandlerActions = {
  THROW_ERROR,
  throwError: (error: unknown) => createAction(THROW_ERROR, { error }),
} as const;
