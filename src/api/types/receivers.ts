import type { DateTimeString } from './dates';
import type { CostType, ForeignTransferCostType } from './foreignTransfers';
import type { GiroData } from './giro';

export const ReceiverType = {
  MONEY_TRANSFER: 'MoneyTransfer',
  GIRO_PAYMENT: 'GiroPayment',
  FOREIGN_TRANSFER: 'ForeignTransfer',
  ALL: 'All',
  PAY_FROM_ACCOUNT_ABROAD_TRANSFER: 'PayFromAccountAbroadTransfer',
} as const;
export type ReceiverType = (typeof ReceiverType)[keyof typeof ReceiverType];

export interface TransferReceiverPart {
  /** Norwegian account numbers hold the clearing number. */
  readonly creditAccount: { readonly number: string; readonly clearingNumber?: string };
  readonly transactionNoteReceiver?: string;
  readonly transactionNoteSender?: string;
}

export interface GiroReceiverPart {
  readonly giroData: GiroData;
  readonly transactionNoteSender?: string;
}

export interface ForeignTransferReceiverPart {
  readonly accountNumber: string;
  readonly address: readonly string[];
  readonly bankName: string;
  readonly bicSwift: string;
  readonly recipientName: string;
  readonly bankAddress?: readonly string[];
  readonly bankCode?: string;
  readonly costType?: CostType | ForeignTransferCostType;
  readonly countryCode?: string;
  readonly messageToPayee?: string;
  readonly ownText?: string;
}

/** A saved receiver; holds exactly one of its four parts. */
export interface Receiver {
  readonly id: number;
  readonly ldbid: number;
  readonly agreementCombinedKey: string;
  readonly name: string;
  readonly isManual: boolean;
  readonly isOwnedByUser: boolean;
  readonly modificationTimestamp: DateTimeString;
  readonly usageTimestamp: DateTimeString;
  readonly moneyTransfer?: TransferReceiverPart;
  readonly giroPayment?: GiroReceiverPart;
  readonly foreignTransfer?: ForeignTransferReceiverPart;
  readonly payFromAccountAbroadTransfer?: object;
}

export type TransferReceiver = Receiver & { readonly moneyTransfer: TransferReceiverPart };
export type GiroReceiver = Receiver & { readonly giroPayment: GiroReceiverPart };
export type ForeignTransferReceiver = Receiver & {
  readonly foreignTransfer: ForeignTransferReceiverPart;
};
export type AccountAbroadTransferReceiver = Receiver & {
  readonly payFromAccountAbroadTransfer: object;
};

/** Creates a receiver, or with `id` changes one. */
export interface ReceiverPayload
  extends Partial<
    Pick<Receiver, 'agreementCombinedKey' | 'moneyTransfer' | 'giroPayment' | 'foreignTransfer'>
  > {
  readonly id?: number;
  readonly name: string;
}

export interface SearchReceiversPayload {
  /** Agreement combined keys; the private search has none. */
  readonly filters?: readonly string[];
  readonly receiverType: ReceiverType;
  readonly pageSize: number;
  /** Counts from 0. */
  readonly page: number;
  readonly searchString?: string;
}

export interface SearchReceiversResponse {
  readonly content: readonly Receiver[];
  readonly page: number;
  readonly pageSize: number;
  readonly totalCount: number;
  readonly totalPages: number;
}
