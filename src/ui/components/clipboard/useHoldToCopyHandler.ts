import { compileHoldToCopyTitleLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { useCopyToClipboard } from './useCopyToClipboard';

/** Offers to copy a value. Who calls does not learn what the customer answered. */
export const useHoldToCopyHandler = () => {
  const { generalLabels } = useLabelProvider();
  const copyToClipboard = useCopyToClipboard();

  const showCopyDialog = async (value: string | undefined, fieldName: string) => {
    const { payload } = await Dialog.showModal({
      title: compileHoldToCopyTitleLabel(generalLabels.copyDialogTitle, { fieldName }),
      message: value,
      buttons: [
        { id: ModalButtonId.CANCEL, title: generalLabels.copyDialogButtonCancel },
        { id: ModalButtonId.ACCEPT, title: generalLabels.copyDialogButtonAccept, type: 'action' },
      ],
    });
    if (payload?.buttonId === ModalButtonId.ACCEPT) {
      await copyToClipboard(value);
    }
  };

  return {
    copyHandler: (value: string | undefined, fieldName = '') => {
      showCopyDialog(value, fieldName);
    },
  };
};
