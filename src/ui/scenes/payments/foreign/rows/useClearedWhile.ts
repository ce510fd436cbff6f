import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-final-form';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';

/** What the bank doesn't ask for is not sent: fields lose their values while that is so. */
export const useClearedWhile = (
  isUnwanted: boolean,
  fields: readonly (keyof ForeignTransferFormValues)[],
) => {
  const form = useForm<ForeignTransferFormValues>('useClearedWhile');
  const clear = useEffectEvent(() =>
    form.batch(() => {
      for (const field of fields) {
        form.change(field, undefined);
      }
    }),
  );
  useEffect(() => {
    if (isUnwanted) {
      clear();
    }
  }, [isUnwanted]);
};
