import type { BankAccountNumber, NamedBankAccountNumber } from './accounts';
import type { DateString, DateTimeString } from './dates';
import type {
  PaymentAgreementAutoGiroStatus,
  PaymentAgreementAvtaleGiroStatus,
  PaymentAgreementPermission,
  PaymentAgreementRecurringTransferStatus,
  PaymentAgreementRepeatingLoanStatus,
  PaymentAgreementRepeatingPensionStatus,
  PaymentAgreementStatus,
  PaymentAgreementType,
  RecurringTransferFrequency,
} from './enums';
import type { FuturePayment } from './futurePayments';
import type { AmountWithCurrency, DecimalDescription } from './money';

interface AgreementPart<Status> {
  /** The self-service agreement that holds the payment agreement. */
  readonly agreementCombinedKey: string;
  readonly permissions: readonly PaymentAgreementPermission[];
  readonly status: Status;
  readonly debitor?: NamedBankAccountNumber;
  /** Present while a change waits for signing. */
  readonly uri?: string;
  readonly agreement?: string;
}

export interface GiroCreditor {
  readonly giroNumber: string;
  readonly name: string;
}

export interface BsAgreement extends AgreementPart<PaymentAgreementStatus> {
  readonly creditor?: { readonly name: string };
  readonly payment?: { readonly amount?: AmountWithCurrency; readonly date?: DateTimeString };
}

export interface AutoGiroAgreement extends AgreementPart<PaymentAgreementAutoGiroStatus> {
  readonly creditor?: GiroCreditor;
  readonly paymentType?: string;
  readonly debitorAccountName?: string;
}

export interface AvtaleGiroAgreement extends AgreementPart<PaymentAgreementAvtaleGiroStatus> {
  readonly creditor?: GiroCreditor;
}

export interface RecurringTransfer extends AgreementPart<PaymentAgreementRecurringTransferStatus> {
  readonly creditor?: NamedBankAccountNumber;
  readonly amount?: AmountWithCurrency;
  readonly nextPaymentDate?: DateTimeString;
  readonly ownText: string;
  readonly debitorAccountName?: string;
  readonly transactionNoteReceiver?: string;
}

export interface RepeatingPension extends AgreementPart<PaymentAgreementRepeatingPensionStatus> {
  readonly creditor?: BankAccountNumber;
  readonly amount?: AmountWithCurrency;
  readonly nextPaymentDate?: DateTimeString;
}

export interface RepeatingLoan extends AgreementPart<PaymentAgreementRepeatingLoanStatus> {
  readonly creditor?: BankAccountNumber;
  readonly amount?: AmountWithCurrency;
  readonly originalAmount: AmountWithCurrency;
  readonly nextPaymentDate?: DateTimeString;
  readonly transactionNoteReceiver?: string;
  readonly agreementOwnerName?: string;
}

type AgreementOf<Type extends PaymentAgreementType, Part> = {
  readonly paymentAgreementCombinedKey: string;
  readonly type: Type;
  /** The agreement's next payment. */
  readonly futurePaymentCombinedKey: string;
  readonly futurePayment?: FuturePayment;
} & Part;

export type PaymentAgreementBs = AgreementOf<
  typeof PaymentAgreementType.BS_AGREEMENT,
  { readonly bsAgreement: BsAgreement }
>;
export type PaymentAgreementAvtaleGiro = AgreementOf<
  typeof PaymentAgreementType.AVTALE_GIRO,
  { readonly avtaleGiro: AvtaleGiroAgreement }
>;
export type PaymentAgreementAutoGiro = AgreementOf<
  typeof PaymentAgreementType.AUTO_GIRO,
  { readonly autoGiro: AutoGiroAgreement }
>;
export type PaymentAgreementRecurringTransfer = AgreementOf<
  typeof PaymentAgreementType.RECURRING_TRANSFER,
  { readonly recurringTransfer: RecurringTransfer }
>;
export type PaymentAgreementRepeatingPension = AgreementOf<
  typeof PaymentAgreementType.REPEATING_PENSION,
  { readonly repeatingPension: RepeatingPension }
>;
export type PaymentAgreementRepeatingLoan = AgreementOf<
  typeof PaymentAgreementType.REPEATING_LOAN,
  { readonly repeatingLoan: RepeatingLoan }
>;
export type PaymentAgreementUnknown = AgreementOf<typeof PaymentAgreementType.UNKNOWN, object>;

export type PaymentAgreement =
  | PaymentAgreementBs
  | PaymentAgreementAvtaleGiro
  | PaymentAgreementAutoGiro
  | PaymentAgreementRecurringTransfer
  | PaymentAgreementRepeatingPension
  | PaymentAgreementRepeatingLoan
  | PaymentAgreementUnknown;

export interface ListPaymentAgreementsRequest {
  readonly agreements: readonly string[];
  readonly filter: { readonly paymentAgreementTypes: readonly PaymentAgreementType[] };
}

export interface ListPaymentAgreementsResponse {
  readonly paymentsAgreements: readonly PaymentAgreement[];
}

export interface PaymentAgreementKeyPayload {
  readonly paymentAgreementCombinedKey: string;
}

export interface DebitorAccount {
  readonly accountName?: string;
  readonly bankAccountNumber: BankAccountNumber;
}

export interface BsAgreementDetails {
  readonly pbsCreditorName: string;
  readonly amount: DecimalDescription;
  readonly currencyCode: string;
  readonly pbsAgreementNumber: string;
  readonly pbsCustomerNumber: string;
  readonly pbsCreditorIdentification: string;
  readonly pbsDebitorGroupNumber: string;
  readonly debitorAccount: DebitorAccount;
  readonly paymentDate?: DateTimeString;
  readonly agreementOwnerName: string;
  readonly agreementDetailsStatus: PaymentAgreementStatus;
  readonly debitorStatementText?: string;
  readonly avilTextList?: readonly { readonly text: string }[];
}

export interface CreditorAddress {
  readonly addressLine1: string;
  readonly addressLine2: string;
  readonly postalCode: string;
  readonly postalAddress: string;
}

export interface AutoGiroAgreementDetails {
  readonly account: string | BankAccountNumber;
  readonly id: string;
  readonly creditorName: string;
  readonly creditorGiroNumber?: string;
  readonly creditorCorporateIdNumber: string;
  readonly paymentType: string;
  readonly status: PaymentAgreementAutoGiroStatus;
  readonly agreementOwnerName: string;
  readonly debitorAccount: DebitorAccount;
  readonly creditorAddress?: CreditorAddress;
  readonly creditorPhoneNumber: string;
  readonly debitorPaymentNumber: string;
  readonly debitorSsn: string;
}

export interface AvtaleGiroAgreementDetails {
  readonly account: string;
  readonly debitorAccount: DebitorAccount;
  readonly creditorName: string;
  readonly owner: string;
  readonly creditor: BankAccountNumber;
  readonly amountLimit?: number;
  readonly kid: string;
  readonly ownText: string;
  readonly notifications: boolean;
  readonly paymentAppliesFrom?: DateString;
  readonly paymentAppliesTo?: DateString;
}

/** Holds the part of the agreement's own type. */
export interface PaymentAgreementsDetails {
  readonly bsAgreementDetails?: BsAgreementDetails;
  readonly autoGiroAgreementDetails?: AutoGiroAgreementDetails;
  readonly avtaleGiroAgreementDetails?: AvtaleGiroAgreementDetails;
}

export interface RecurringTransferDetails {
  readonly amount: AmountWithCurrency;
  readonly originalAmount: AmountWithCurrency;
  readonly debitor: DebitorAccount;
  readonly debitorAccountCombinedKey: string;
  readonly creditor: DebitorAccount;
  readonly createdDate: DateTimeString;
  readonly nextPaymentDate?: DateTimeString;
  readonly lastPaymentDate?: DateTimeString;
  readonly paymentFrequency: RecurringTransferFrequency;
  readonly transactionText?: string;
  readonly messageToReceiver?: string;
  readonly status: PaymentAgreementRecurringTransferStatus;
  readonly permissions: readonly PaymentAgreementPermission[];
}

export interface RepeatingLoanDetails {
  readonly amount: AmountWithCurrency;
  readonly agreementCombinedKey: string;
  readonly accountCombinedKey: string;
  readonly debitor: DebitorAccount;
  readonly creditAccount: BankAccountNumber;
  readonly paymentFrequency: RecurringTransferFrequency;
  readonly createdDate: DateTimeString;
  readonly nextPaymentDate: DateTimeString;
}

export interface RepeatingPensionDetails {
  readonly actualAmount: AmountWithCurrency;
  readonly originalAmount: AmountWithCurrency;
  readonly agreementCombinedKey: string;
  readonly accountCombinedKey: string;
  readonly debitor: DebitorAccount;
  readonly receiver: BankAccountNumber;
  readonly transferFrequency: RecurringTransferFrequency;
  readonly createdDate: DateString;
  readonly nextPaymentDate: DateString;
  readonly lastPaymentDate: DateString;
}

export interface CreateRecurringTransferRequest {
  readonly amount: number;
  /** Combined key of the account paid from. */
  readonly debitor: string;
  readonly creditor: BankAccountNumber;
  readonly firstPaymentDate: DateString;
  readonly frequency: RecurringTransferFrequency;
  readonly transactionNoteSender?: string;
  readonly lastPaymentDate?: DateString;
  readonly transactionNoteReceiver?: string;
}

export interface UpdateRecurringTransferRequest
  extends PaymentAgreementKeyPayload,
    CreateRecurringTransferRequest {}

export interface CreateBsAgreementRequest {
  readonly debitor: string;
  /** The creditor's PBS number. */
  readonly creditor: string;
  readonly debitorGroup: string;
  readonly customer: string;
}

export interface UpdateBsAgreementRequest {
  readonly debitor: string;
  readonly paymentAgreementID: string;
}

export interface UpdateAvtaleGiroAgreementRequest extends PaymentAgreementKeyPayload {
  readonly debitor: string;
  /** Null means unlimited. */
  readonly amountLimit: number | null;
  readonly kid: string;
  readonly ownText: string;
  readonly notifications: boolean;
}

export interface CreateAvtaleGiroAgreementRequest
  extends Omit<
    UpdateAvtaleGiroAgreementRequest,
    'paymentAgreementCombinedKey' | 'amountLimit' | 'ownText'
  > {
  readonly creditor: BankAccountNumber;
  /** Payments send the digits as they were typed, or nothing for unlimited. */
  readonly amountLimit?: number | string | null;
  readonly ownText?: string;
}

export interface CreateAutoGiroAgreementRequest {
  readonly accountCombinedKey: string;
  readonly bgNumber: string;
  readonly debitorPaymentNumber?: string;
}

export interface UpdateAutoGiroAgreementRequest extends PaymentAgreementKeyPayload {
  readonly accountCombinedKey: string;
}

export interface AutoGiroCreditorDetails {
  readonly name: string;
  readonly bgNumber: string;
  readonly creditorCorporateIdNumber: string;
  readonly typeOfPayment?: string;
  readonly creditorAddress?: CreditorAddress;
  readonly creditorPhoneNumber?: string;
  /** Present when the creditor asks for a payer number. */
  readonly payerNumberDescription?: string;
}

export interface AutoGiroCreditor {
  readonly name: string;
  readonly bgNumber: string;
  readonly postalAddress: string;
}

export interface ListAutogiroCreditorsPayload {
  readonly sectorId: string;
  readonly name?: string;
}

export interface ListAutogiroCreditorsResponse {
  readonly creditors: readonly AutoGiroCreditor[];
  readonly moreData: boolean;
}

export interface AutoGiroCreditorSector {
  readonly id: string;
  readonly name: string;
}

export interface ListAutogiroSectorsResponse {
  readonly creditorSectors: readonly AutoGiroCreditorSector[];
}
