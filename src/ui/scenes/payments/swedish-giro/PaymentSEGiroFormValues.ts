import type { GiroSystemTypeSE } from '~/api/types/enums';

export type PaymentSEGiroFormValues = {
  amount: number;
  currencyCode: string;
  /** Combined key of the account paid from. */
  accountFrom?: string;
  giroType: GiroSystemTypeSE;
  giroNumber?: string;
  /** Under which the receiver is saved, or is saved already. */
  name?: string;
  receiverId?: number;
  /** The reference on the bill; where there is none, a message takes its place. */
  oCR?: string;
  advisText?: string;
  transferDate?: Date | string;
  transactionNoteSender?: string;
};
