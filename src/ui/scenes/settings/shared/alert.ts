import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

/** Fails when the customer decides against it. */
export const alert = async (
  title: string,
  message: string,
  okButtonTitle: string,
  cancelButtonTitle: string,
) => {
  const { payload } = await Dialog.showModal({
    title,
    message,
    buttons: [
      { id: ModalButtonId.CANCEL, title: cancelButtonTitle },
      { id: ModalButtonId.ACCEPT, title: okButtonTitle, type: 'action' },
    ],
    cancelEnabled: false,
  });
  if (payload?.buttonId !== ModalButtonId.ACCEPT) {
    throw new Error();
  }
};
