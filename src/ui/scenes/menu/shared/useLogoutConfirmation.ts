import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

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
