import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { dialogSelector } from '~/ui/components/dialog/dialogReducer';

/**
 * For a screen that is nothing without its lists: after an error it asks the bank for nothing until
 * the customer has answered the dialog.
 */
export const useErrorPause = (onError?: () => void) => {
  const [isError, setIsError] = useState(false);
  const hasDialog = useSelector(dialogSelector.dialogs).length > 0;

  // A later error takes the place of one that waits, whose end nobody would hear of.
  const [hadDialog, setHadDialog] = useState(hasDialog);
  if (hadDialog !== hasDialog) {
    setHadDialog(hasDialog);
    if (!hasDialog) {
      setIsError(false);
    }
  }

  const errorConfig: ErrorConfig = {
    ...NAVIGATE_BACK_ERROR_CONFIG,
    onError: () => {
      onError?.();
      setIsError(true);
    },
    onDismiss: () => setIsError(false),
  };
  return { isError, errorConfig };
};
