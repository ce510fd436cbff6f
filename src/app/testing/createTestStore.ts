import type { Action } from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { Routine } from '~/app/routines/Routine';
import { configureStore } from '~/app/store/configureStore';
import rootReducer from '~/app/store/rootReducer';

/** The app's real state, in which only the given routines run; `actions` are all that it took. */
export const createTestStore = (...routines: Routine[]) => {
  const runner = createSagaMiddleware({ onError: () => {} });
  const actions: Action[] = [];
  const store = configureStore(rootReducer, [
    () => (next) => (action) => {
      actions.push(action as Action);
      return next(action);
    },
    runner,
  ]);
  for (const routine of routines) {
    runner.run(routine);
  }
  return { store, actions, run: runner.run };
};
