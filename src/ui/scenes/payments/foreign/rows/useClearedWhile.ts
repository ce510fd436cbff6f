import { useEffect, useEffectEvent } from 'react';
import { isDefined } from '~/base/helpers/values';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';

/** What the bank doesn't ask for is not sent: while that is so, a field loses whatever it is given. */
export const useClearedWhile = (isUnwanted: boolean, field: keyof ForeignTransferFormValues) => {
  const { value, change } = useFormField(field);
  const isToBeCleared = isUnwanted && isDefined(value);
  const clear = useEffectEvent(() => change(undefined));

  useEffect(() => {
    if (isToBeCleared) {
      clear();
    }
  }, [isToBeCleared]);
};
