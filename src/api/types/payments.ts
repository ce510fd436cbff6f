import type { BankAccountNumber } from './accounts';
import type { DateString } from './dates';
import type { GiroData } from './giro';
import type { ResponseHeader } from './selfService';
import type { ExternalReferences } from './transactions';

export const PaymentAction = {
  SAVE: 'SAVE',
  VALIDATE: 'VALIDATE',
  DRAFT: 'DRAFT',
  POST: 'POST',
} as const;
export type PaymentAction = (typeof PaymentAction)[keyof typeof PaymentAction];

export const MoneyTransferPaymentSpeedType = {
  NORMAL: 'NORMAL',
  EXPRESS: 'EXPRESS',
  SAME_DAY: 'SAME_DAY',
} as const;
export type MoneyTransferPaymentSpeedType =
  (typeof MoneyTransferPaymentSpeedType)[keyof typeof MoneyTransferPaymentSpeedType];

interface CreatePaymentPayload {
  readonly action: PaymentAction;
  /** The account paid from. */
  readonly accountCombinedKey: string;
  readonly amount: number;
  /** The customer has confirmed a payment that the bank took for a duplicate. */
  readonly acceptDuplicate: boolean;
  readonly receiverId?: number;
  readonly receiverName?: string;
  readonly updateReceiver?: boolean;
  /** The outbox item that the payment was opened from. */
  readonly outboxCombinedKey?: string;
  readonly externalReferences?: ExternalReferences;
  readonly paymentSpeedOptions?: MoneyTransferPaymentSpeedType;
  readonly transactionNoteSender?: string;
}

export interface CreateMoneyTransferRequest extends CreatePaymentPayload {
  readonly creditAccount: BankAccountNumber;
  readonly currencyCode: string;
  readonly transferDate: DateString;
  readonly transactionNoteReceiver?: string;
  readonly creditorReference?: string;
  readonly endToEndReference?: string;
  readonly longAdvisText?: string;
}

export interface CreateGiroPaymentRequest extends CreatePaymentPayload {
  readonly giroData: GiroData;
  readonly paymentDate: DateString;
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
}

export interface BankDay {
  readonly date: DateString;
  readonly isBankDay: boolean;
}

export interface ListBankDaysPayload {
  readonly startDate: DateString;
  readonly endDate: DateString;
}

export interface ListBankDaysResponse {
  readonly listBankDaysResponse?: {
    readonly responseHeader?: ResponseHeader;
    readonly bankDaysList?: readonly BankDay[];
  };
}

export interface BankInformation {
  readonly bankName: string;
  readonly branchName?: string;
  readonly creditorNumber?: string;
  readonly location?: string;
  readonly phoneNumber?: string;
  readonly postalArea?: string;
  readonly postalCode?: string;
  readonly streetAddress?: string;
}

export interface GetBankNamePayload {
  readonly clearingNumber: string;
}

export interface GetBankNameResponse {
  readonly getBankNameResponse: {
    readonly responseHeader?: ResponseHeader;
    readonly bankInformation?: BankInformation;
  };
}

export interface SetTransactionLimitPayload {
  readonly limit: number;
}
