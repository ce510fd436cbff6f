import type { Action } from 'redux';
import { call, fork, put, select, take } from 'typed-redux-saga';
import { type DialogAction, DialogActions } from './DialogActions';
import type { DialogEntry, DialogRequest } from './DialogOptions';
import { dialogSelector } from './dialogReducer';

type ShowDialogRequest = ReturnType<typeof DialogActions.showDialogRequest>;
type ResolveDialog = ReturnType<typeof DialogActions.resolveDialog>;
type AddDialog = ReturnType<typeof DialogActions.add>;

let nextId = 0;

export const createDialogResponse = <Type extends string, Fields extends object>({
  type: _type,
  ...fields
}: { type: Type } & Fields) => fields;

/**
 * Some dialogs always have the same id. A logout takes them away unanswered, and what they asked for
 * must not happen when a later customer answers their successor.
 */
function* waitForAnswer(dialog: DialogEntry) {
  const isAboutDialog = (action: DialogAction) =>
    (action.type === DialogActions.RESOLVE_DIALOG && action.dialogId === dialog.id) ||
    (action.type === DialogActions.ADD && action.dialog.id === dialog.id);
  while (true) {
    const action = yield* take<ResolveDialog | AddDialog>(
      isAboutDialog as (action: Action) => boolean,
    );
    if (action.type === DialogActions.RESOLVE_DIALOG) {
      return action;
    }
    if (!(yield* select(dialogSelector.dialogs)).includes(dialog)) {
      return undefined;
    }
  }
}

/** Gives no answer for a dialog that was taken away and whose id another one has now. */
export function* showDialog(request: DialogRequest) {
  const dialog: DialogEntry = { ...request, id: request.options.id || nextId++ };
  yield* put(DialogActions.add(dialog));
  const answer = yield* call(waitForAnswer, dialog);
  if (!answer) {
    return undefined;
  }
  if (!dialog.options.controlledRemoval) {
    yield* put(DialogActions.remove(dialog.id));
  }
  return createDialogResponse(answer);
}

export function* showDialogRequest({ dialog, resolve }: ShowDialogRequest) {
  const response = yield* call(showDialog, dialog);
  if (response) {
    yield* call(resolve, response as Parameters<typeof resolve>[0]);
  }
}

export default function* dialogSagas() {
  // Whatever is still open was asked by routines that have ended: nobody would take its answer.
  yield* put(DialogActions.clearAll());
  while (true) {
    const request = yield* take<ShowDialogRequest>(DialogActions.SHOW_DIALOG_REQUEST);
    yield* fork(showDialogRequest, request);
  }
}
