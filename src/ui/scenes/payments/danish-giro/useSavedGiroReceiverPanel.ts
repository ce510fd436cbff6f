import { useForm } from 'react-final-form';
import { isGiroTypeDK } from '~/api/guards/giroGuards';
import type { Receiver } from '~/api/types/receivers';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import { hasVerificationFields } from './giroFields';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';
import { type GiroReceiverProps, useGiroReceiver } from './useGiroReceiver';
import { usePanelButtonGiroDKInputScene } from './usePanelButtonGiroDKInputScene';

/** Pays to a saved receiver; the number of the payment differs from slip to slip, and is typed. */
export const useSavedGiroReceiverPanel = (
  props: Omit<GiroReceiverProps, 'paymentDKGiroTransferType'>,
) => {
  const form = useForm<PaymentDKGiroFormValues>('useSavedGiroReceiverPanel');
  const takeReceiver = useGiroReceiver(props);
  const dispatchError = useDispatchError();
  const { openPanelButtonGiroDKInputScene } = usePanelButtonGiroDKInputScene();

  const onSavedReceiverPress = async ({ id, name, giroPayment }: Receiver) => {
    const { giroNumber: creditor, giroType, ocr } = giroPayment?.giroData ?? {};
    if (!isGiroTypeDK(giroType)) {
      dispatchError(new Error('A saved receiver has no Danish giro type'), NO_ACTION_ERROR_CONFIG);
      return;
    }
    if (hasVerificationFields(giroType)) {
      takeReceiver({ giroType, creditor, debitor: ocr, name, receiverId: id });
      return;
    }
    const { receiverId, debitor } = form.getState().values;
    const typed = await openPanelButtonGiroDKInputScene({
      giroType,
      creditor,
      debitor: receiverId === id ? debitor : undefined,
      name,
      paymentDKGiroTransferType: PaymentDKGiroTransferType.SAVED_RECEIVERS,
    });
    takeReceiver({ ...typed, name, receiverId: id });
  };
  return { onSavedReceiverPress };
};
