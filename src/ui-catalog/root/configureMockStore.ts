import createSagaMiddleware from 'redux-saga';
import { configureStore } from '~/app/store/configureStore';
import rootReducer from '~/app/store/rootReducer';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { mockSaga } from './mockSaga';

/** The app's state, filled with the demo bank's content. */
export const configureMockStore = () => {
  const runner = createSagaMiddleware();
  const store = configureStore(rootReducer, [runner]);
  runner.run(mockSaga);
  Dialog.setStore(store);
  return store;
};
