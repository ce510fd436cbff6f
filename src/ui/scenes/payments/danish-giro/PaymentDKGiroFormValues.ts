import type { GiroTypeDK } from '~/api/types/enums';

export type PaymentDKGiroFormValues = {
  amount: number;
  currencyCode: string;
  accountFrom?: string;
  transferDate?: Date | string;
  giroType: GiroTypeDK;
  /** The number of the receiver. */
  creditor?: string;
  /** The payment's number on the slip, if its type has one. */
  debitor?: string;
  /** Under which the receiver is saved. */
  name?: string;
  receiverId?: number;
  giroDkName?: string;
  giroDkAddressLine1?: string;
  giroDkAddressLine2?: string;
  giroDkPostalCode?: string;
  giroDkCity?: string;
  giroDkNoteReceiver?: string;
  giroDkNoteSender?: string;
};
