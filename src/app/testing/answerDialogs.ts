import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';

/** The customer presses this button in all dialogs, or closes them without an answer. */
export const answerDialogs = (answer?: string) =>
  jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons = [] }) => ({
    dialogId: 0,
    payload: {
      buttonId: buttons.find(({ title }) => title === answer)?.id,
      status: ModalStatus.BUTTON_PRESSED,
    },
  }));
