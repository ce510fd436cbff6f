import { Dialog } from './Dialog';
import type { ModalOptions } from './DialogOptions';
import { ModalButtonId } from './dialogConstants';

type Question = Omit<ModalOptions, 'buttons'> & { cancel: string; accept: string };

/** Asks before something is done, and gives whether the customer agrees. */
export const askToConfirm = async ({ cancel, accept, ...options }: Question) => {
  const { payload } = await Dialog.showModal({
    ...options,
    buttons: [
      { id: ModalButtonId.CANCEL, title: cancel },
      { id: ModalButtonId.ACCEPT, title: accept, type: 'action' },
    ],
  });
  return payload?.buttonId === ModalButtonId.ACCEPT;
};
