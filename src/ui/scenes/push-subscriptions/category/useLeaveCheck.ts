import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

type LabelKey =
  | 'unsavedChangesTitleText'
  | 'unsavedChangesMessageText'
  | 'unsavedChangesAcceptButtonText'
  | 'unsavedChangesCancelButtonText';

/** Goes back, but asks first when that loses something. */
export const useLeaveCheck = (hasChanges: boolean) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateGoBack } = useAppNavigation();
  return async () => {
    if (hasChanges) {
      const { payload } = await Dialog.showModal({
        title: labels.unsavedChangesTitleText,
        message: labels.unsavedChangesMessageText,
        icon: 'warning',
        buttons: [
          { id: ModalButtonId.ACCEPT, title: labels.unsavedChangesAcceptButtonText },
          {
            id: ModalButtonId.CANCEL,
            title: labels.unsavedChangesCancelButtonText,
            type: 'action',
          },
        ],
      });
      if (payload?.buttonId !== ModalButtonId.ACCEPT) {
        return;
      }
    }
    navigateGoBack();
  };
};
