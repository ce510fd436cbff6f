import { Keyboard } from 'react-native';
import type { Store } from 'redux';
import { assertExists } from '~/base/assertExists';
import { DialogActions } from './DialogActions';
import {
  type ActionSheetOptions,
  type ActionSheetResponse,
  type AlertDialogOptions,
  type DialogId,
  type DialogRequest,
  type DialogResponse,
  DialogType,
  type ModalOptions,
  type ModalResponse,
} from './DialogOptions';

/**
 * Asks the customer something, and gives the answer once there is one. A dialog that a logout takes
 * away is never answered: hold no spinner and no lock while you wait.
 */
export class Dialog {
  private static instance: Dialog | undefined;

  constructor(private store: Store) {}

  setStore(store: Store) {
    this.store = store;
  }

  showModal(options: ModalOptions): Promise<ModalResponse> {
    return this.show({ dialogType: DialogType.MODAL, options });
  }

  showActionSheet(options: ActionSheetOptions): Promise<ActionSheetResponse> {
    return this.show({ dialogType: DialogType.ACTION_SHEET, options });
  }

  showAlert(options: AlertDialogOptions): Promise<DialogResponse> {
    return this.show({ dialogType: DialogType.ALERT, options });
  }

  /** Takes a dialog away without an answer, or after it, if it was shown with `controlledRemoval`. */
  remove(dialogId: DialogId) {
    this.store.dispatch(DialogActions.remove(dialogId));
  }

  private show<Payload>(dialog: DialogRequest): Promise<DialogResponse<Payload>> {
    requestAnimationFrame(() => Keyboard.dismiss());
    return new Promise((resolve) => {
      this.store.dispatch(DialogActions.showDialogRequest(dialog, resolve));
    });
  }

  static setStore(store: Store) {
    Dialog.instance ??= new Dialog(store);
    Dialog.instance.setStore(store);
  }

  // Routines pass these on as plain functions: no `this`.
  static showModal(options: ModalOptions) {
    return assertExists(Dialog.instance).showModal(options);
  }

  static showActionSheet(options: ActionSheetOptions) {
    return assertExists(Dialog.instance).showActionSheet(options);
  }

  static showAlert(options: AlertDialogOptions) {
    return assertExists(Dialog.instance).showAlert(options);
  }

  static remove(dialogId: DialogId) {
    assertExists(Dialog.instance).remove(dialogId);
  }
}
