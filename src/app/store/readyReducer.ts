import { createAction } from '~/base/createAction';
import type { RootState } from './rootReducer';

const SET_READY = 'readyReducer/SET_READY';

export const ReadyReducerActions = {
  setReady: (ready: boolean) => createAction(SET_READY, { ready }),
};

/** Set once start-up has built the clients: before that the app's content has nothing to ask. */
export const readyReducer = (
  state = false,
  action: ReturnType<typeof ReadyReducerActions.setReady>,
): boolean => (action.type === SET_READY ? action.ready : state);

export const readySelector = {
  ready: (state: RootState) => state.ui.ready,
};
