import type { GiroTypeDK } from '~/api/types/enums';
import type { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';

/** The numbers of a slip, and the name under which its receiver is saved. */
export type TypedGiroReceiver = {
  giroType: GiroTypeDK;
  creditor?: string;
  debitor?: string;
  name?: string;
};

/** What the screen is opened with on which a slip's numbers are typed. */
export type DKGiroReceiverInputPayload = TypedGiroReceiver & {
  /** Of a saved receiver only the payment's own number is typed. */
  paymentDKGiroTransferType: PaymentDKGiroTransferType;
  onSubmit: (receiver: TypedGiroReceiver) => void;
};
