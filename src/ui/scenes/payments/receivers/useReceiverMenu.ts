import { isTransferReceiver } from '~/api/guards/receiverGuards';
import { useDeleteReceiver } from '~/api/queries/receivers/useDeleteReceiver';
import type { Receiver } from '~/api/types/receivers';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { Dialog } from '~/ui/components/dialog/Dialog';

const SHEET_ID = 'ReceiversActionSheet';
const ReceiverAction = { EDIT: 'Edit', DELETE: 'Delete' } as const;

type Label =
  | 'receiverActionSheetTitle'
  | `actionSheetItem${'Edit' | 'Delete'}Title`
  | `modalDeleteReceiverAlert${'Title' | 'Message' | 'DismissButtonTitle' | 'AcceptButtonTitle'}`;

/** Asks what to do with a saved receiver, and does it. A payment that can hold them hears of a deletion. */
export const useReceiverMenu = (onDelete?: (receiver: Receiver) => void) => {
  const { labels } = useLabelProvider<Label>(SceneType.RECEIVERS_LIST);
  const { navigateRequest } = useAppNavigation();
  const { mutateAsync: deleteReceiver, isPending: isDeleting } = useDeleteReceiver();
  const dispatchError = useDispatchError();

  const confirmDeletion = () =>
    askToConfirm({
      title: labels.modalDeleteReceiverAlertTitle,
      message: labels.modalDeleteReceiverAlertMessage,
      cancel: labels.modalDeleteReceiverAlertDismissButtonTitle,
      accept: labels.modalDeleteReceiverAlertAcceptButtonTitle,
    });

  const openMenu = async (receiver: Receiver) => {
    const edit = {
      id: ReceiverAction.EDIT,
      title: labels.actionSheetItemEditTitle,
      icon: 'edit',
    } as const;
    const remove = {
      id: ReceiverAction.DELETE,
      title: labels.actionSheetItemDeleteTitle,
      icon: 'trash',
    } as const;
    const { payload } = await Dialog.showActionSheet({
      id: SHEET_ID,
      title: labels.receiverActionSheetTitle,
      actions: isTransferReceiver(receiver) ? [edit, remove] : [remove],
      controlledRemoval: true,
    });
    if (payload?.actionId === ReceiverAction.EDIT) {
      navigateRequest(MutedSceneProcedures.receiverEdit(receiver));
    } else if (payload?.actionId === ReceiverAction.DELETE && (await confirmDeletion())) {
      onDelete?.(receiver);
      // The default restarts the main area, and with it would lose the payment.
      deleteReceiver({ id: receiver.id }).catch((error) =>
        dispatchError(error, onDelete && NO_ACTION_ERROR_CONFIG),
      );
    }
    Dialog.remove(SHEET_ID);
  };
  return { openMenu, isDeleting };
};
