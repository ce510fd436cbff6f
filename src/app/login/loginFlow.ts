import { call, put } from 'typed-redux-saga';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import type { LoginOptions } from '~/core/login/LoginOptions';
import loginFlowSaga from './loginFlowSaga';
import { postLoginFlow } from './postLoginFlow';

/** A whole login. After a failure the error dialog leads to a new one. */
export function* loginFlow(options?: Partial<LoginOptions>) {
  try {
    yield* call(loginFlowSaga, options);
    yield* call(postLoginFlow);
  } catch (error) {
    if (options?.throwError) {
      throw error;
    }
    yield* put(ErrorHandlerActions.throwError(error));
  }
}
