/*
 * Defines the Redux actions through which dialogs are requested, added, answered and removed.
 * `Dialog` dispatches the request and the removal.
 */
import { createAction } from '~/base/createAction';
import type {
  ActionSheetPayload,
  DialogEntry,
  DialogId,
  DialogRequest,
  DialogResponse,
  ModalPayload,
} from './DialogOptions';

const SHOW_DIALOG_REQUEST = 'dialog/SHOW_DIALOG_REQUEST';
const RESOLVE_DIALOG = 'dialog/RESOLVE_DIALOG';
const ADD = 'dialog/ADD';
const REMOVE = 'dialog/REMOVE';
const CLEAR_ALL = 'dialog/CLEAR_ALL';

export const DialogActions = {
  SHOW_DIALOG_REQUEST,
  RESOLVE_DIALOG,
  ADD,
  REMOVE,
  CLEAR_ALL,
  // Carries the promise's `resolve` inside the action, so the action can't be serialised. The
  // `never` lets resolvers for different payloads fit this one signature.
  showDialogRequest: (dialog: DialogRequest, resolve: (response: DialogResponse<never>) => void) =>
    createAction(SHOW_DIALOG_REQUEST, { dialog, resolve }),
  resolveDialog: (dialogId: DialogId, payload?: ModalPayload | ActionSheetPayload) =>
    createAction(RESOLVE_DIALOG, { dialogId, payload }),
  add: (dialog: DialogEntry) => createAction(ADD, { dialog }),
  remove: (dialogId: DialogId) => createAction(REMOVE, { dialogId }),
  clearAll: () => createAction(CLEAR_ALL),
} as const;

/**
 * The creators are listed by name: a new one must be added here too, or its action is missing from
 * the union.
 */
export type DialogAction = ReturnType<
  (typeof DialogActions)['showDialogRequest' | 'resolveDialog' | 'add' | 'remove' | 'clearAll']
>;
