import { linking } from '~/platform/linking/linking';
import { Dialog } from './Dialog';
import { ModalButtonId } from './dialogConstants';

type Texts = {
  title: string;
  message: string;
  acceptButtonTitle: string;
  cancelButtonTitle: string;
};

/** Tells a customer who has refused a permission where it can be given, and leads there. */
export const useGuideToAppOSSettings =
  ({ title, message, acceptButtonTitle, cancelButtonTitle }: Texts) =>
  async () => {
    const { payload } = await Dialog.showModal({
      title,
      message,
      buttons: [
        { id: ModalButtonId.CANCEL, title: cancelButtonTitle },
        ...(linking.hasSettings
          ? [{ id: ModalButtonId.ACCEPT, title: acceptButtonTitle, type: 'action' }]
          : []),
      ],
    });
    if (payload?.buttonId === ModalButtonId.ACCEPT) {
      await linking.openSettings();
    }
  };
