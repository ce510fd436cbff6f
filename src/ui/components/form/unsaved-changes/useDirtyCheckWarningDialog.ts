import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';

export const DirtyCheckDialogResponse = {
  SUBMIT: 'Submit',
  CANCEL: 'Cancel',
} as const;
export type DirtyCheckDialogResponse =
  (typeof DirtyCheckDialogResponse)[keyof typeof DirtyCheckDialogResponse];

type DirtyCheckDialogTexts = {
  title?: string;
  message?: string;
  cancelButtonTitle?: string;
  submitButtonTitle?: string;
};

/** Asks a customer who leaves a changed form whether the changes may go. */
export const useDirtyCheckWarningDialog = ({
  title,
  message,
  cancelButtonTitle,
  submitButtonTitle,
}: DirtyCheckDialogTexts = {}) => {
  const { generalLabels } = useLabelProvider();

  return async (): Promise<DirtyCheckDialogResponse> => {
    const { payload } = await Dialog.showModal({
      title: title ?? generalLabels.dialogFormModifiedTitle,
      message: message ?? generalLabels.dialogFormModifiedMessage,
      buttons: [
        {
          id: DirtyCheckDialogResponse.CANCEL,
          title: cancelButtonTitle ?? generalLabels.dialogFormModifiedButtonCancel,
          testID: 'cancelModalButtonId',
        },
        {
          id: DirtyCheckDialogResponse.SUBMIT,
          title: submitButtonTitle ?? generalLabels.dialogFormModifiedButtonSubmit,
          type: 'action',
          testID: 'submitModalButtonId',
        },
      ],
    });
    return payload?.buttonId === DirtyCheckDialogResponse.SUBMIT
      ? DirtyCheckDialogResponse.SUBMIT
      : DirtyCheckDialogResponse.CANCEL;
  };
};
