import { createAction } from '~/app/store/createAction';
import type { DialogResponse, DialogType } from './DialogOptions';

export type DialogRequest = { dialogType: DialogType; options: object };

const SHOW_DIALOG_REQUEST = 'dialog/SHOW_DIALOG_REQUEST';
const REMOVE = 'dialog/REMOVE';
const CLEAR_ALL = 'dialog/CLEAR_ALL';

export const DialogActions = {
  SHOW_DIALOG_REQUEST,
  showDialogRequest: (dialog: DialogRequest, resolve: (response: DialogResponse<never>) => void) =>
    createAction(SHOW_DIALOG_REQUEST, { dialog, resolve }),
  remove: (dialogId: string | number) => createAction(REMOVE, { dialogId }),
  clearAll: () => createAction(CLEAR_ALL),
} as const;
