import { useForm } from 'react-final-form';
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
  paymentSEGiroTransferType,
  setPaymentSEGiroTransferType,
  onComplete,
}: GiroReceiverProps) => {
  const form = useForm<PaymentSEGiroFormValues>('useGiroReceiver');

  return ({ giroType, giroNumber, name, receiverId, oCR, advisText }: Receiver) => {
    const transferType = receiverId === undefined ? USER_INPUT : SAVED_RECEIVERS;
    form.batch(() => {
      form.change('giroType', giroType);
      form.change('giroNumber', giroNumber);
      form.change('name', name);
      form.change('receiverId', receiverId);
      // What the customer has typed themselves stays when they correct the number.
      if (transferType === SAVED_RECEIVERS || paymentSEGiroTransferType === SAVED_RECEIVERS) {
        form.change('oCR', oCR);
        form.change('advisText', advisText);
      }
    });
    setPaymentSEGiroTransferType(transferType);
    onComplete();
  };
};
