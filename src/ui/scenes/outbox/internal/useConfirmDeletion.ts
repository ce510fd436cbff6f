import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

type LabelKey =
  | 'deleteOutboxItemAlertTitle'
  | 'deleteOutboxItemAlertText'
  | 'deleteOutboxItemAlertCancelButtonLabel'
  | 'deleteOutboxItemAlertConfirmButtonLabel';

export const useConfirmDeletion = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  return async () => {
    const { payload } = await Dialog.showModal({
      title: labels.deleteOutboxItemAlertTitle,
      message: labels.deleteOutboxItemAlertText,
      buttons: [
        { id: ModalButtonId.CANCEL, title: labels.deleteOutboxItemAlertCancelButtonLabel },
        { id: ModalButtonId.ACCEPT, title: labels.deleteOutboxItemAlertConfirmButtonLabel },
      ],
    });
    return payload?.buttonId === ModalButtonId.ACCEPT;
  };
};
