import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';

/** The customer presses one of these buttons in each dialog, or closes it without an answer. */
export const answerDialogs = (...answers: (string | undefined)[]) =>
  jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons = [] }) => ({
    dialogId: 0,
    payload: {
      buttonId: buttons.find(({ title }) => answers.includes(title))?.id,
      status: ModalStatus.BUTTON_PRESSED,
    },
  }));
