import { useForm } from 'react-final-form';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import { hasVerificationFields } from './giroFields';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';

export type GiroReceiverProps = {
  paymentDKGiroTransferType: PaymentDKGiroTransferType;
  setPaymentDKGiroTransferType: (type: PaymentDKGiroTransferType) => void;
  setInfoPanelSupport: (hasInfoPanel: boolean) => void;
  onComplete: () => void;
};

type Receiver = Pick<
  PaymentDKGiroFormValues,
  'giroType' | 'creditor' | 'debitor' | 'name' | 'receiverId'
>;

/** Takes a receiver into the form, all fields together: nothing of the former one may stay. */
export const useGiroReceiver = ({
  setPaymentDKGiroTransferType,
  setInfoPanelSupport,
  onComplete,
}: Omit<GiroReceiverProps, 'paymentDKGiroTransferType'>) => {
  const form = useForm<PaymentDKGiroFormValues>('useGiroReceiver');

  return ({ giroType, creditor, debitor, name, receiverId }: Receiver) => {
    form.batch(() => {
      form.change('giroType', giroType);
      form.change('creditor', creditor);
      form.change('debitor', debitor);
      form.change('name', name);
      form.change('receiverId', receiverId);
    });
    setPaymentDKGiroTransferType(
      receiverId === undefined
        ? PaymentDKGiroTransferType.USER_INPUT
        : PaymentDKGiroTransferType.SAVED_RECEIVERS,
    );
    setInfoPanelSupport(hasVerificationFields(giroType));
    onComplete();
  };
};
