import type { Store } from 'redux';
import createSagaMiddleware, { type SagaMiddleware } from 'redux-saga';
import { call, put, race, take } from 'typed-redux-saga';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { RESTART_REQUEST, RootActions } from '~/app/routines/RootActions';
import rootSaga from '~/app/routines/rootSaga';
import { createLogger } from '~/base/createLogger';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { Dialog } from '~/ui/components/dialog/Dialog';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import { configureStore } from './configureStore';
import { ResetStoreActions } from './ResetStoreActions';
import rootReducer, { type RootState } from './rootReducer';

const logger = createLogger('TarnAppStore');

function* reportUntilRestart() {
  yield* race([call(errorHandlerSaga), call(dialogSagas), take(RESTART_REQUEST)]);
  yield* put(ResetStoreActions.resetStore());
}

/**
 * When one routine fails, it takes all others with it. The customer must still be told, and OK starts
 * them anew: nothing else would answer any more until the phone ends the app.
 */
const runRoutines = async (runner: SagaMiddleware, store: Store) => {
  try {
    await runner.run(rootSaga).toPromise();
  } catch (error) {
    logger.error('FATAL', error);
    const restarted = runner.run(reportUntilRestart).toPromise();
    // The error handler says nothing of some errors, because a routine would lead on.
    const failure = new Error(`The app's routines have ended: ${error}`, { cause: error });
    store.dispatch(ErrorHandlerActions.throwError(failure, { retryAction: RootActions.restart() }));
    await restarted;
    await runRoutines(runner, store);
  }
};

export const createStore = (): Store<RootState> => {
  // By default the runner prints the error, request headers and all, to the device's log.
  const runner = createSagaMiddleware({ onError: () => {} });
  const store = configureStore(rootReducer, [runner]);
  void runRoutines(runner, store);
  Dialog.setStore(store);
  return store;
};
