import type { Store } from 'redux';
import createSagaMiddleware, { type SagaMiddleware } from 'redux-saga';
import { all, call } from 'typed-redux-saga';
import { createLogger } from '~/app/createLogger';
import { ErrorHandlerActions } from '~/app/errors/ErrorHandlerActions';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import rootSaga from '~/app/routines/rootSaga';
import { Dialog } from '~/ui/components/dialog/Dialog';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import { configureStore } from './configureStore';
import rootReducer, { type RootState } from './rootReducer';

const logger = createLogger('TarnAppStore');

function* reportingSagas() {
  yield* all([call(errorHandlerSaga), call(dialogSagas)]);
}

/** One routine has failed and taken all others with it: the customer must still be told. */
const surviveRootFailure = (error: unknown, runner: SagaMiddleware, store: Store) => {
  logger.error('FATAL', error);
  runner.run(reportingSagas);
  store.dispatch(ErrorHandlerActions.throwError(error));
};

export const createStore = (): Store<RootState> => {
  // By default the runner prints the error, request headers and all, to the device's log.
  const runner = createSagaMiddleware({ onError: () => {} });
  const store = configureStore(rootReducer, [runner]);
  runner
    .run(rootSaga)
    .toPromise()
    .catch((error: unknown) => surviveRootFailure(error, runner, store));
  Dialog.setStore(store);
  return store;
};
