import { useRef } from 'react';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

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
    const { payload } = await Dialog.showModal({
      id: 'DirtyCheckModal',
      title: texts.title,
      message: texts.message,
      cancelEnabled: true,
      buttons: [
        { id: ModalButtonId.CANCEL, title: texts.buttonCancel },
        { id: ModalButtonId.ACCEPT, title: texts.buttonAccept, type: 'action' },
      ],
    });
    // Two questions that are open together get the same answer; only one may leave.
    if (payload?.buttonId === ModalButtonId.ACCEPT && question === lastQuestion.current) {
      action();
    }
  };
};
