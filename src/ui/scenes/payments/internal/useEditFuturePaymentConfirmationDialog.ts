import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';

const Answer = { CANCEL: 'CANCEL', AGREE: 'AGREE' } as const;

type Callbacks = { onAgreeCallback: () => unknown; onCancelCallback?: () => unknown };

type Labels =
  | 'confirmationDialogTitle'
  | 'confirmationDialogMessage'
  | 'confirmationDialogCancelTitle'
  | 'confirmationDialogAgreeTitle';

/**
 * Asks before a payment to come is changed: the bank replaces it. The promise ends with what
 * the answer calls, also when the dialog is closed without one, which calls nothing.
 */
export const useEditFuturePaymentConfirmationDialog = () => {
  const { labels } = useLabelProvider<Labels>(SceneType.EDIT_FUTURE_MONEY_TRANSFER);

  return async ({ onAgreeCallback, onCancelCallback }: Callbacks) => {
    const { payload } = await Dialog.showModal({
      title: labels.confirmationDialogTitle,
      message: labels.confirmationDialogMessage,
      buttons: [
        { id: Answer.CANCEL, title: labels.confirmationDialogCancelTitle },
        { id: Answer.AGREE, title: labels.confirmationDialogAgreeTitle, type: 'action' },
      ],
    });
    if (payload?.buttonId === Answer.AGREE) {
      await onAgreeCallback();
    } else if (payload?.buttonId === Answer.CANCEL) {
      await onCancelCallback?.();
    }
  };
};
