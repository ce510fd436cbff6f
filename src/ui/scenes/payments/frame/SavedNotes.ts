import { useEffect } from 'react';
import { useForm } from 'react-final-form';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

const notes = ['transactionNoteSender', 'transactionNoteReceiver'];
/** Other forms take the message with each receiver. */
const norwegianNotes = [...notes, 'advisText'];

/** Notes that were saved with a receiver don't go to another one. Those of a saved payment are its own. */
export const SavedNotes = ({ payload }: { payload?: PaymentPayload }) => {
  const form = useForm('SavedNotes');
  const { getValue } = useFormValues();
  const { values: saved = {}, outboxCombinedKey, type } = payload ?? {};
  const isForAnother =
    !outboxCombinedKey &&
    saved.receiverId !== undefined &&
    saved.receiverId !== getValue('receiverId');

  useEffect(() => {
    if (isForAnother) {
      const { values } = form.getState();
      const names = type === PaymentTransferType.EXTERNAL_NO ? norwegianNotes : notes;
      for (const note of names.filter((name) => saved[name] && saved[name] === values[name])) {
        form.change(note, undefined);
      }
    }
  }, [form, isForAnother, saved, type]);
  return null;
};
