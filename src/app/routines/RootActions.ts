import { createAction } from '~/base/createAction';

export const RESTART_REQUEST = 'rootSaga/RESTART';
export const SHUTDOWN_REQUEST = 'rootSaga/SHUTDOWN_REQUEST';

export const RootActions = {
  /** Resets the store and starts every routine anew, start-up included. */
  restart: () => createAction(RESTART_REQUEST),
  /** Stops every routine; the store keeps its state. */
  shutdown: () => createAction(SHUTDOWN_REQUEST),
};
