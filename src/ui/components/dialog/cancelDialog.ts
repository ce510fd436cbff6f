import { DialogActions } from './DialogActions';
import { type DialogEntry, DialogType } from './DialogOptions';
import { ACTION_SHEET_DISMISS, ModalButtonId, ModalStatus } from './dialogConstants';

/** What it means to leave a dialog: no, if that is an answer. Nothing where the customer has to choose. */
export const cancelDialog = ({ id, dialogType, options }: DialogEntry) => {
  switch (dialogType) {
    case DialogType.ALERT:
      return DialogActions.resolveDialog(id);
    case DialogType.ACTION_SHEET:
      return DialogActions.resolveDialog(id, { actionId: ACTION_SHEET_DISMISS });
    case DialogType.MODAL:
      if (options.cancelEnabled) {
        return DialogActions.resolveDialog(id, { status: ModalStatus.CANCELLED });
      }
      return options.buttons?.some((button) => button.id === ModalButtonId.CANCEL)
        ? DialogActions.resolveDialog(id, {
            buttonId: ModalButtonId.CANCEL,
            status: ModalStatus.BUTTON_PRESSED,
          })
        : undefined;
    default:
      return undefined;
  }
};
