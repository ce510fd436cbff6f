import { useForm } from 'react-final-form';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { PaymentSEGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';

export type GiroReceiverProps = {
  paymentSEGiroTransferType: PaymentSEGiroTransferType;
  setPaymentSEGiroTransferType: (type: PaymentSEGiroTransferType) => void;
  onComplete: () => void;
};

type Receiver = Pick<
  PaymentSEGiroFormValues,
  'giroType' | 'giroNumber' | 'name' | 'receiverId' | 'oCR' | 'advisText'
>;

const { SAVED_RECEIVERS, USER_INPUT } = PaymentSEGiroTransferType;

/** Takes a receiver into the form, all fields together: nothing of the former one may stay. */
export const useGiroReceiver = ({
  setPaymentSEGiroTransferType,
  onComplete,
}: Pick<GiroReceiverProps, 'setPaymentSEGiroTransferType' | 'onComplete'>) => {
  const form = useForm<PaymentSEGiroFormValues>('useGiroReceiver');

  return ({ giroType, giroNumber, name, receiverId, oCR, advisText }: Receiver) => {
    const former = form.getState().values;
    form.batch(() => {
      form.change('giroType', giroType);
      form.change('giroNumber', giroNumber && keepDigits(giroNumber));
      form.change('name', name);
      form.change('receiverId', receiverId);
      // Only what the customer has typed for a typed number stays when they correct it.
      if (receiverId !== undefined || former.receiverId !== undefined) {
        form.change('oCR', oCR);
        form.change('advisText', advisText);
      }
    });
    setPaymentSEGiroTransferType(receiverId === undefined ? USER_INPUT : SAVED_RECEIVERS);
    onComplete();
  };
};
