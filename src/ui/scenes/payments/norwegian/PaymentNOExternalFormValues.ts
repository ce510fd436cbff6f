import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';

export type PaymentNOExternalFormValues = Omit<
  DomesticTransferFormValues,
  'accountNumber' | 'clearingNumber' | 'transactionNoteReceiver'
> & {
  giroNumberNO?: string;
  /** By which the receiver knows the payment; others get a text instead. */
  kid?: string;
  advisText?: string;
  /** Digits: the most that the receiver may collect, if it is to collect its bills from now on. */
  amountLimit?: string;
};
