import { DialogActions } from './DialogActions';
import { type DialogEntry, DialogType } from './DialogOptions';
import { ACTION_SHEET_DISMISS, ModalStatus } from './dialogConstants';

/** The answer of a customer who leaves a dialog without a choice; nothing where one is needed. */
export const cancelDialog = ({ id, dialogType, options }: DialogEntry) => {
  switch (dialogType) {
    case DialogType.ALERT:
      return DialogActions.resolveDialog(id);
    case DialogType.ACTION_SHEET:
      return DialogActions.resolveDialog(id, { actionId: ACTION_SHEET_DISMISS });
    case DialogType.MODAL:
      return options.cancelEnabled
        ? DialogActions.resolveDialog(id, { status: ModalStatus.CANCELLED })
        : undefined;
    default:
      return undefined;
  }
};
