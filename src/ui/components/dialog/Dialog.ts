import { Keyboard } from 'react-native';
import type { Store } from 'redux';
import { assertExists } from '~/app/store/assertExists';
import { DialogActions } from './DialogActions';
import { DialogType, type ModalOptions, type ModalResponse } from './DialogOptions';

/** Asks the customer something, and gives the answer once there is one. */
export class Dialog {
  private static instance: Dialog | undefined;

  constructor(private store: Store) {}

  setStore(store: Store) {
    this.store = store;
  }

  showModal(options: ModalOptions): Promise<ModalResponse> {
    requestAnimationFrame(() => Keyboard.dismiss());
    return new Promise((resolve) => {
      const dialog = { dialogType: DialogType.MODAL, options };
      this.store.dispatch(DialogActions.showDialogRequest(dialog, resolve));
    });
  }

  static setStore(store: Store) {
    Dialog.instance ??= new Dialog(store);
    Dialog.instance.setStore(store);
  }

  // Routines pass this on as a plain function: no `this`.
  static showModal(options: ModalOptions) {
    return assertExists(Dialog.instance).showModal(options);
  }
}
