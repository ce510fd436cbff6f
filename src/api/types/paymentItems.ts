import type { BankAccountNumber } from './accounts';
import type { DateString, DateTimeString } from './dates';
import type { EInvoice, EInvoiceSe } from './eInvoices';
import type { PaymentItemDetailsType, PaymentItemSource, RequestForTransferType } from './enums';
import type { ForeignTransfer, ForeignTransferRecipient } from './foreignTransfers';
import type { GiroData } from './giro';
import type { AmountWithCurrency } from './money';
import type {
  AutoGiroAgreement,
  AvtaleGiroAgreement,
  BsAgreement,
  RecurringTransfer,
} from './paymentAgreements';
import type { MoneyTransferPaymentSpeedType } from './payments';
import type { FilePaymentPermission } from './paymentsFiles';
import type { OutboxPaymentStatus, SigningInformation } from './signing';
import type { ExternalReferences } from './transactions';

export const OutboxType = {
  OBXT: 'obxt',
  OPYC: 'opyc',
  OUFP: 'oufp',
} as const;
export type OutboxType = (typeof OutboxType)[keyof typeof OutboxType];

export const OutboxItemPermission = {
  APPROVE: 'Approve',
  DELETE: 'Delete',
  EDIT: 'Edit',
} as const;
export type OutboxItemPermission = (typeof OutboxItemPermission)[keyof typeof OutboxItemPermission];

export const ScanPayVoucherStatus = {
  PAID: 'Paid',
  UNPAID: 'Unpaid',
} as const;
export type ScanPayVoucherStatus = (typeof ScanPayVoucherStatus)[keyof typeof ScanPayVoucherStatus];

export const ScanPayPermission = {
  APPROVE: 'Approve',
  DELETE: 'Delete',
} as const;
export type ScanPayPermission = (typeof ScanPayPermission)[keyof typeof ScanPayPermission];

export const RejectedPaymentType = {
  FOREIGN_TRANSFER: 'ForeignTransfer',
  MONEY_TRANSFER: 'MoneyTransfer',
  GIRO_PAYMENT: 'GiroPayment',
} as const;
export type RejectedPaymentType = (typeof RejectedPaymentType)[keyof typeof RejectedPaymentType];

export const RejectedPaymentStatus = {
  REJECTED: 'REJECTED',
  NO_ANSWER_EXT: 'NO_ANSWER_EXT',
} as const;
export type RejectedPaymentStatus =
  (typeof RejectedPaymentStatus)[keyof typeof RejectedPaymentStatus];

export const RejectedPaymentPermission = {
  DELETE: 'Delete',
  RE_INSTRUCT: 'ReInstruct',
} as const;
export type RejectedPaymentPermission =
  (typeof RejectedPaymentPermission)[keyof typeof RejectedPaymentPermission];

export interface OutboxAccountToAccount {
  readonly debitAccount: BankAccountNumber;
  readonly creditAccount?: BankAccountNumber;
  readonly transactionNoteSender?: string;
}

export interface OutboxGiroPayment {
  readonly creditorName?: string;
  readonly giroNumber?: string;
  readonly debitAccount: BankAccountNumber;
  readonly transactionNoteSender?: string;
}

/** A payment that waits for approval; holds `accountToAccount` or `giroPayment`. */
export interface OutboxItem {
  readonly outboxId?: string;
  readonly outboxCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly outboxStatus: OutboxPaymentStatus;
  readonly outboxType: OutboxType;
  readonly dueDate: DateString;
  readonly expiryDate?: DateString;
  readonly lastUpdatedBy?: string;
  readonly permissions: readonly OutboxItemPermission[];
  readonly originalAmount: AmountWithCurrency;
  readonly nativeAmount?: AmountWithCurrency;
  readonly externalReferences?: ExternalReferences;
  readonly accountToAccount?: OutboxAccountToAccount;
  readonly giroPayment?: OutboxGiroPayment;
}

export interface ScanPayVoucher {
  readonly id: string;
  readonly recipientName?: string;
  readonly totalAmount: number;
  readonly currencyCode: string;
  readonly transferDate: DateString;
  readonly created?: DateString;
  readonly imageUrl?: string;
  readonly note?: string;
  readonly type?: string;
}

export interface ScanPayGiroPayment {
  readonly giroData: GiroData;
  readonly amount: number;
  readonly paymentDate: DateString;
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
  readonly transactionNoteSender?: string;
  readonly externalReferences?: ExternalReferences;
}

export interface ScanPayMoneyTransfer {
  readonly amount: number;
  readonly currencyCode: string;
  readonly transferDate: DateString;
  readonly creditAccount?: BankAccountNumber;
  readonly transactionNoteReceiver?: string;
  readonly transactionNoteSender?: string;
  readonly externalReferences?: ExternalReferences;
}

export interface ScanAndPayItem {
  readonly permissions: readonly ScanPayPermission[];
  readonly status: ScanPayVoucherStatus;
  readonly type: PaymentItemDetailsType;
  readonly voucher?: ScanPayVoucher;
  readonly moneyTransfer?: ScanPayMoneyTransfer;
  readonly giroPayment?: ScanPayGiroPayment;
  readonly foreignTransfer?: ForeignTransfer;
}

export interface PaymentsFileItem {
  readonly paymentsFileKey: string;
  readonly agreementCombinedKey: string;
  readonly createdTimestamp: DateTimeString;
  readonly expireTimestamp?: DateTimeString;
  readonly updatedBy?: string;
  readonly ownerName?: string;
  readonly fileType?: string;
  readonly fileName: string;
  readonly noOfPayments?: number;
  readonly status: OutboxPaymentStatus;
  readonly permissions?: readonly FilePaymentPermission[];
  readonly currencyTotals?: readonly AmountWithCurrency[];
}

export interface RejectedPayment {
  readonly id: string;
  readonly agreementCombinedKey: string;
  readonly paymentDate: DateTimeString;
  readonly ownText?: string;
  readonly debitAccount: BankAccountNumber & { readonly ownerName?: string };
  readonly receiver: Partial<BankAccountNumber> & { readonly name?: string };
  readonly paymentType: RejectedPaymentType;
  readonly status: RejectedPaymentStatus;
  readonly originalAmount: AmountWithCurrency;
  readonly permissions: readonly RejectedPaymentPermission[];
}

/** Holds one of its four members. */
export interface PaymentAgreementPart {
  readonly bsAgreement?: BsAgreement;
  readonly avtaleGiro?: WithStatusOfChange<AvtaleGiroAgreement>;
  readonly autoGiro?: WithStatusOfChange<AutoGiroAgreement>;
  readonly recurringTransfer?: WithStatusOfChange<RecurringTransfer>;
}

/** In the outbox it may be that of the change. */
type WithStatusOfChange<T extends { readonly status: string }> = Omit<T, 'status'> & {
  readonly status: T['status'] | OutboxPaymentStatus;
};

export interface RequestForTransfer {
  readonly uri: string;
  readonly agreementCombinedKey: string;
  readonly requestForTransferId: string;
  readonly amount: AmountWithCurrency;
  readonly paymentDate: DateString;
  readonly abroadAccountNumber: string;
  readonly creditorAccountNumber: string;
  readonly requestForTransferStatus: OutboxPaymentStatus;
  readonly requestForTransferType: RequestForTransferType;
  readonly permissions: readonly OutboxItemPermission[];
}

type PaymentItemOf<Source extends PaymentItemSource, Body> = {
  readonly id: string;
  /** Absent on items that were built from the list of e-invoices. */
  readonly paymentItemCombinedKey?: string;
  readonly itemSource: Source;
  readonly dateSortingKey: string;
} & Body;

export type OutboxPaymentItem = PaymentItemOf<
  typeof PaymentItemSource.OUTBOX,
  { readonly outboxItem: OutboxItem }
>;
export type ScanPayPaymentItem = PaymentItemOf<
  typeof PaymentItemSource.SCAN_PAY,
  { readonly scanAndPayItem: ScanAndPayItem }
>;
export type EInvoicePaymentItem = PaymentItemOf<
  typeof PaymentItemSource.EFAKTURA,
  { readonly eInvoiceItem: EInvoice }
>;
export type EInvoiceSwedenPaymentItem = PaymentItemOf<
  typeof PaymentItemSource.EFAKTURASWEDEN,
  { readonly eInvoiceSeItem: EInvoiceSe }
>;
export type FilePaymentItem = PaymentItemOf<
  typeof PaymentItemSource.PAYMENTS_FILE,
  { readonly paymentsFile: PaymentsFileItem }
>;
export type RejectedPaymentItem = PaymentItemOf<
  typeof PaymentItemSource.REJECTED_PAYMENT,
  { readonly rejectedPaymentItem: RejectedPayment }
>;
export type PaymentAgreementItem = PaymentItemOf<
  typeof PaymentItemSource.PAYMENT_AGREEMENT,
  { readonly paymentAgreementItem: PaymentAgreementPart }
>;
export type RequestForTransferPaymentItem = PaymentItemOf<
  typeof PaymentItemSource.REQUEST_FOR_TRANSFER,
  { readonly requestForTransferItem: RequestForTransfer }
>;

export type PaymentItem =
  | OutboxPaymentItem
  | ScanPayPaymentItem
  | EInvoicePaymentItem
  | EInvoiceSwedenPaymentItem
  | FilePaymentItem
  | RejectedPaymentItem
  | PaymentAgreementItem
  | RequestForTransferPaymentItem;

export interface ListPaymentItemsPayload {
  readonly agreements: readonly string[];
}

export interface ListPaymentItemsResponse {
  readonly items?: readonly PaymentItem[];
}

export const DeletePaymentItemStatus = {
  IGNORED: 'Ignored',
  SUCCESS: 'Success',
} as const;
export type DeletePaymentItemStatus =
  (typeof DeletePaymentItemStatus)[keyof typeof DeletePaymentItemStatus];

export interface DeletePaymentItemsPayload {
  /** Payment item combined keys. */
  readonly items: readonly string[];
}

export interface DeletePaymentItemsResponse {
  readonly items?: readonly {
    readonly paymentItemCombinedKey: string;
    readonly status: DeletePaymentItemStatus;
  }[];
}

interface TransferDetailsBase {
  readonly outboxCombinedKey?: string;
  /** The saved receiver whom the money goes to. */
  readonly receiverId?: number;
  readonly accountCombinedKey?: string;
  readonly amount?: number;
  readonly currencyCode?: string;
  readonly rejectedReason?: string;
  readonly signingInformation?: SigningInformation;
  readonly externalReferences?: ExternalReferences;
}

export interface MoneyTransferDetails extends TransferDetailsBase {
  readonly creditAccount?: BankAccountNumber;
  readonly transferDate: DateString;
  readonly transactionNoteSender?: string;
  readonly transactionNoteReceiver?: string;
  readonly paymentSpeedOptions?: MoneyTransferPaymentSpeedType;
  readonly creditorReference?: string;
  readonly endToEndReference?: string;
  readonly longAdvisText?: string;
}

export interface GiroPaymentDetails extends TransferDetailsBase {
  readonly giroData: GiroData;
  readonly paymentDate: DateString;
  readonly transactionNoteSender?: string;
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
}

export interface ForeignTransferDetails
  extends Omit<ForeignTransfer, keyof TransferDetailsBase>,
    TransferDetailsBase {}

/** Voucher and kind of a transfer inside payment item details. */
interface TransferItem<Type extends PaymentItemDetailsType> {
  readonly type: Type;
  /** Present when the transfer comes from a scanned bill. */
  readonly voucher?: ScanPayVoucher;
}

export interface MoneyTransferItem
  extends TransferItem<typeof PaymentItemDetailsType.MONEY_TRANSFER> {
  readonly moneyTransfer: MoneyTransferDetails;
}

export interface GiroPaymentItem extends TransferItem<typeof PaymentItemDetailsType.GIRO_PAYMENT> {
  readonly giroPayment: GiroPaymentDetails;
}

export interface ForeignTransferItem
  extends TransferItem<typeof PaymentItemDetailsType.FOREIGN_TRANSFER> {
  readonly foreignTransfer: ForeignTransferDetails;
}

type DetailsOf<Source extends PaymentItemSource, Item> = {
  readonly itemSource: Source;
  readonly item: Item;
};

type TransferSource =
  | typeof PaymentItemSource.OUTBOX
  | typeof PaymentItemSource.REJECTED_PAYMENT
  | typeof PaymentItemSource.SCAN_PAY;

export type MoneyTransferPaymentItemDetails = DetailsOf<TransferSource, MoneyTransferItem>;
export type GiroPaymentPaymentItemDetails = DetailsOf<TransferSource, GiroPaymentItem>;
export type ForeignTransferPaymentItemDetails = DetailsOf<TransferSource, ForeignTransferItem>;

export type EInvoicePaymentItemDetails = DetailsOf<
  typeof PaymentItemSource.EFAKTURA,
  { readonly eInvoice: EInvoice }
>;
export type EInvoiceSwedenPaymentItemDetails = DetailsOf<
  typeof PaymentItemSource.EFAKTURASWEDEN,
  { readonly eInvoiceSe: EInvoiceSe }
>;

interface RequestForTransferDetailsItem {
  readonly paymentDate: DateString;
  readonly signingInformation?: SigningInformation;
  readonly notificationType?: string;
  readonly notificationMessage?: string;
}

export interface PayFromAccountAbroadItem extends RequestForTransferDetailsItem {
  readonly requestForTransferType: typeof RequestForTransferType.PAY_FROM_ABROAD;
  readonly creditAccountNumber: string;
  readonly messageToPayee?: string;
  readonly recipient?: ForeignTransferRecipient;
}

export interface TakeHomeFromAccountAbroadItem extends RequestForTransferDetailsItem {
  readonly requestForTransferType: typeof RequestForTransferType.TAKE_HOME_FROM_ABROAD;
  readonly creditAccount: BankAccountNumber;
}

export type PayFromAccountAbroadPaymentItemDetails = DetailsOf<
  typeof PaymentItemSource.REQUEST_FOR_TRANSFER,
  PayFromAccountAbroadItem
>;
export type TakeHomeFromAccountAbroadPaymentItemDetails = DetailsOf<
  typeof PaymentItemSource.REQUEST_FOR_TRANSFER,
  TakeHomeFromAccountAbroadItem
>;

export type BsItemDetails = DetailsOf<
  typeof PaymentItemSource.PAYMENT_AGREEMENT,
  {
    readonly pbsCreditorName?: string;
    readonly debitorAccount: BankAccountNumber;
    readonly agreementOwnerName: string;
    readonly bsDebitorGroup: string;
    readonly customerNo: string;
    readonly bsAgreementNumber: string;
  }
>;

/** Details of agreements and files, of which the app shows what the list item says. */
export type OtherPaymentItemDetails = DetailsOf<
  typeof PaymentItemSource.PAYMENT_AGREEMENT | typeof PaymentItemSource.PAYMENTS_FILE,
  object
>;

export type PaymentItemDetails =
  | MoneyTransferPaymentItemDetails
  | GiroPaymentPaymentItemDetails
  | ForeignTransferPaymentItemDetails
  | EInvoicePaymentItemDetails
  | EInvoiceSwedenPaymentItemDetails
  | PayFromAccountAbroadPaymentItemDetails
  | TakeHomeFromAccountAbroadPaymentItemDetails
  | BsItemDetails
  | OtherPaymentItemDetails;

export interface GetPaymentItemDetailsPayload {
  readonly paymentItemCombinedKey: string;
}
