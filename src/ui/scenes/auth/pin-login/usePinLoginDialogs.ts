import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

const maxFailedId = 'MaxFailedDialogId';
const forgotPinIds = { reject: 'ForgotPinRejectDialogId', approve: 'ForgotPinApproveDialogId' };

/** The questions end with whether the customer agrees. */
export const usePinLoginDialogs = () => {
  const { labels } = useLabelProvider();

  const ask = async (
    texts: { title?: string; message?: string },
    reject: { id: string; title?: string },
    approve: { id: string; title?: string },
  ) => {
    const { payload } = await Dialog.showModal({
      ...texts,
      buttons: [
        { id: reject.id, title: reject.title ?? '' },
        { id: approve.id, title: approve.title ?? '', type: 'action' },
      ],
    });
    return payload?.buttonId === approve.id;
  };

  return {
    explainTooManyAttempts: () =>
      Dialog.showModal({
        title: labels.dialogMaxFailedAttemptTitle,
        message: labels.dialogMaxFailedAttemptMessage,
        buttons: [
          {
            id: maxFailedId,
            title: labels.dialogMaxFailedAttemptAcceptButton ?? '',
            type: 'action',
          },
        ],
      }),
    askToResetPin: () =>
      ask(
        { title: labels.dialogForgotPinTitle, message: labels.dialogForgotPinMessage },
        { id: forgotPinIds.reject, title: labels.dialogForgotPinRejectButton },
        { id: forgotPinIds.approve, title: labels.dialogForgotPinApproveButton },
      ),
    askToChangeUser: () =>
      ask(
        { title: labels.dialogChangeUserTitle, message: labels.dialogChangeUserMessage },
        { id: ModalButtonId.CANCEL, title: labels.dialogChangeUserRejectButton },
        { id: ModalButtonId.ACCEPT, title: labels.dialogChangeUserApproveButton },
      ),
  };
};
