import type { DateString } from '~/api/types/dates';
import type { CostType, TransferPriority } from '~/api/types/foreignTransfers';

/** What the panels of a transfer abroad fill in together; those who open it filled use the same names. */
export type ForeignTransferFormValues = {
  amount: number;
  currencyCode: string;
  /** Combined key of the account paid from. */
  accountFrom?: string;
  recipient_accountNumber?: string;
  recipient_name?: string;
  recipient_address?: readonly (string | undefined)[];
  recipient_countryCode?: string;
  recipient_bank_bicSwift?: string;
  /** Without the part that the bank puts in front of it. */
  recipient_bank_bankCode?: string;
  recipient_bank_name?: string;
  recipient_bank_address?: readonly (string | undefined)[];
  recipient_bank_countryCode?: string;
  /** Under which the receiver is saved. */
  receiverName?: string;
  receiverId?: number;
  /** Who pays the charges. */
  costType?: CostType;
  transferDate?: DateString;
  transferPriority?: TransferPriority;
  paymentCode?: string;
  paymentCodeMessage?: string;
  messageToPayee?: string;
  clearingCode?: string;
  ownText?: string;
};
