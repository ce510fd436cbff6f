import type { ComponentProps } from 'react';
import type { Receiver } from '~/api/types/receivers';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import type { GiroReceiverProps } from './useGiroReceiver';
import { useSavedGiroReceiverPanel } from './useSavedGiroReceiverPanel';

type Props = ComponentProps<typeof PaymentSharedPanelAccountFrom> & {
  /** Whom the payment was opened for, until there is a receiver. */
  receiver?: Receiver;
  receiverProps: GiroReceiverProps;
};

/** Goes on with the saved receiver for whom the customer has opened the payment. */
export const GiroPanelAccountFrom = ({
  receiver,
  receiverProps,
  onComplete,
  ...panelProps
}: Props) => {
  const { onSavedReceiverPress } = useSavedGiroReceiverPanel(receiverProps);
  return (
    <PaymentSharedPanelAccountFrom
      {...panelProps}
      onComplete={() => {
        onComplete();
        if (receiver) {
          void onSavedReceiverPress(receiver);
        }
      }}
    />
  );
};
