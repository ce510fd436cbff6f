import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';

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
          { id: 'accept', title: labels.unsavedChangesAcceptButtonText },
          { id: 'cancel', title: labels.unsavedChangesCancelButtonText, type: 'action' },
        ],
      });
      if (payload?.buttonId !== 'accept') {
        return;
      }
    }
    navigateGoBack();
  };
};
