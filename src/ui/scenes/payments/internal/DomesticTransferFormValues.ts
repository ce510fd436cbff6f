import type { MoneyTransferPaymentSpeedType } from '~/api/types/payments';

/** What the panels of a transfer within the country fill in together. */
export type DomesticTransferFormValues = {
  amount: number;
  currencyCode: string;
  /** Combined key of the account paid from. */
  accountFrom?: string;
  accountNumber?: string;
  clearingNumber?: string;
  /** Under which a typed receiver is saved, or is saved already. */
  name?: string;
  receiverId?: number;
  transferDate?: Date | string;
  moneyTransferPaymentSpeed?: MoneyTransferPaymentSpeedType;
  transactionNoteReceiver?: string;
  transactionNoteSender?: string;
};
