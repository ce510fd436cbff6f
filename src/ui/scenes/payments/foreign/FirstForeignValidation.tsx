import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-final-form';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { ForeignValidation } from './ForeignValidation';
import { ForeignFormDescriptionKeys } from './foreignFormSections';
import { useForeignTransferSubmitHandlerPv2 } from './useForeignTransferSubmitHandlerPv2';

type Props = { payload?: PaymentPayload; validation: ForeignValidation };

/** The bank is asked what it offers before anything is filled in. */
export const FirstForeignValidation = ({ payload, validation }: Props) => {
  const form = useForm<ForeignTransferFormValues>('FirstForeignValidation');
  const { foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    ...validation,
    errorScene: ForeignFormDescriptionKeys.AMOUNT,
  });
  const validate = useEffectEvent(() => {
    void foreignSubmitHandler({ values: payload?.values ?? {}, form });
  });
  useEffect(() => validate(), []);
  return null;
};
