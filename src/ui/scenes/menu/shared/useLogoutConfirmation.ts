import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';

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
    const isSure = await askToConfirm({
      title: labels.logOutModalActionTitle,
      message: labels.logOutModalActionBody,
      cancel: labels.logOutModalActionButtonCancel,
      accept: labels.logOutModalActionButtonOK,
    });
    if (isSure) {
      dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
    }
  };
};
