import type { RootState } from '~/app/store/rootReducer';
import { type DialogAction, DialogActions } from './DialogActions';
import type { DialogEntry } from './DialogOptions';

const initialState: DialogEntry[] = [];

/** The open dialogs, oldest first. */
export const dialogReducer = (state = initialState, action: DialogAction): DialogEntry[] => {
  switch (action.type) {
    case DialogActions.ADD:
      return [...state, action.dialog];
    case DialogActions.REMOVE:
      return state.filter(({ id }) => id !== action.dialogId);
    case DialogActions.CLEAR_ALL:
      return initialState;
    default:
      return state;
  }
};

export const dialogSelector = {
  dialogs: (state: RootState) => state.ui.dialog,
};
