import { useDispatch } from 'react-redux';
import { FlowSagaActions } from '~/app/login/FlowSagaActions';
import { LogoutCause } from '~/app/login/LogoutCause';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { SceneType } from '~/ui/navigation5/SceneType';

type Labels =
  | 'logOutModalActionTitle'
  | 'logOutModalActionBody'
  | 'logOutModalActionButtonOK'
  | 'logOutModalActionButtonCancel';

/** Gives what logs the customer out after a question. */
export const useLogoutConfirmation = () => {
  const dispatch = useDispatch();
  const { labels } = useLabelProvider<Labels>(SceneType.MENU);
  return async () => {
    const { payload } = await Dialog.showModal({
      title: labels.logOutModalActionTitle,
      message: labels.logOutModalActionBody,
      buttons: [
        { id: ModalButtonId.CANCEL, title: labels.logOutModalActionButtonCancel },
        { id: ModalButtonId.ACCEPT, title: labels.logOutModalActionButtonOK, type: 'action' },
      ],
    });
    if (payload?.buttonId === ModalButtonId.ACCEPT) {
      dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
    }
  };
};
