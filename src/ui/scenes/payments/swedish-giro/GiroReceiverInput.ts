import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';

export type TypedGiroReceiver = Pick<PaymentSEGiroFormValues, 'giroType' | 'giroNumber' | 'name'>;

/** What the screen is opened with on which a giro number is typed. */
export type SEGiroReceiverInputPayload = TypedGiroReceiver & {
  readonly onSubmit: (receiver: TypedGiroReceiver) => void;
};
