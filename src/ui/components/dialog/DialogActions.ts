import { createAction } from '~/app/store/createAction';
import type { DialogResponse, DialogType } from './DialogOptions';

export type DialogRequest = { dialogType: DialogType; options: object };

const SHOW_DIALOG_REQUEST = 'dialog/SHOW_DIALOG_REQUEST';

export const DialogActions = {
  SHOW_DIALOG_REQUEST,
  showDialogRequest: (dialog: DialogRequest, resolve: (response: DialogResponse<never>) => void) =>
    createAction(SHOW_DIALOG_REQUEST, { dialog, resolve }),
} as const;
