/*
 * Joins the confirmation dialog to the clipboard: `copyHandler` starts the question and returns at
 * once, and the value is written only after the customer accepts. Failures of the write end in
 * `useCopyToClipboard`, which reports them.
 */
import { compileHoldToCopyTitleLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { useCopyToClipboard } from './useCopyToClipboard';

/** Offers to copy a value. Who calls does not learn what the customer answered. */
export const useHoldToCopyHandler = () => {
  const { generalLabels } = useLabelProvider();
  const copyToClipboard = useCopyToClipboard();

  const showCopyDialog = async (value: string | undefined, fieldName: string) => {
    const isWanted = await askToConfirm({
      title: compileHoldToCopyTitleLabel(generalLabels.copyDialogTitle, { fieldName }),
      message: value,
      cancel: generalLabels.copyDialogButtonCancel,
      accept: generalLabels.copyDialogButtonAccept,
    });
    if (isWanted) {
      await copyToClipboard(value);
    }
  };

  return {
    // An undefined label, as `CopyValueHandler` passes when it has none, takes the default here.
    // The `void` marks the promise as deliberately not awaited, so callers can use this directly
    // in a press handler.
    copyHandler: (value: string | undefined, fieldName = '') => {
      void showCopyDialog(value, fieldName);
    },
  };
};
