import { useRef } from 'react';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';

type DirtyCheckLabels = {
  title: string;
  message: string;
  buttonCancel: string;
  buttonAccept: string;
};

/** Leaves a screen by `action`, but asks first when the screen holds unsaved changes. */
export const useDirtyCheckHandler = (
  isDirty: boolean,
  action: () => void,
  labels?: DirtyCheckLabels,
) => {
  const { generalLabels } = useLabelProvider();
  const lastQuestion = useRef(0);
  const texts = labels ?? {
    title: generalLabels.dirtyWarningAlertTitle,
    message: generalLabels.dirtyWarningAlertMessage,
    buttonCancel: generalLabels.dirtyWarningAlertButtonCancel,
    buttonAccept: generalLabels.dirtyWarningAlertButtonAccept,
  };

  return async () => {
    if (!isDirty) {
      action();
      return;
    }
    lastQuestion.current += 1;
    const question = lastQuestion.current;
    const isSure = await askToConfirm({
      id: 'DirtyCheckModal',
      title: texts.title,
      message: texts.message,
      cancelEnabled: true,
      cancel: texts.buttonCancel,
      accept: texts.buttonAccept,
    });
    // Two questions that are open together get the same answer; only one may leave.
    if (isSure && question === lastQuestion.current) {
      action();
    }
  };
};
