import type { Action } from 'redux';
import { ResetStoreActions } from './ResetStoreActions';

/** Counts the resets of this run. */
export const renderCycleReducer = (state = 0, action: Action): number =>
  action.type === ResetStoreActions.RESET_STORE ? state + 1 : state;
