import { useEffect } from 'react';
import { useForm } from 'react-final-form';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

const notes = ['transactionNoteSender', 'transactionNoteReceiver'];

/** Notes that were saved with a receiver don't go to another one. Those of a saved payment are its own. */
export const SavedNotes = ({ payload }: { payload?: PaymentPayload }) => {
  const form = useForm('SavedNotes');
  const { getValue } = useFormValues();
  const { values: saved = {}, outboxCombinedKey } = payload ?? {};
  const isForAnother =
    !outboxCombinedKey &&
    saved.receiverId !== undefined &&
    saved.receiverId !== getValue('receiverId');

  useEffect(() => {
    if (isForAnother) {
      const { values } = form.getState();
      for (const note of notes.filter((name) => saved[name] && saved[name] === values[name])) {
        form.change(note, undefined);
      }
    }
  }, [form, isForAnother, saved]);
  return null;
};
