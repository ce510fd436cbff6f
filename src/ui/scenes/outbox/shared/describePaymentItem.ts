import { isOutboxAccountItem } from '~/api/guards/paymentItemGuards';
import type { BankAccountNumber } from '~/api/types/accounts';
import { EInvoiceStatus } from '~/api/types/eInvoices';
import { PaymentAgreementStatus, PaymentItemSource } from '~/api/types/enums';
import type { AmountWithCurrency } from '~/api/types/money';
import {
  type OutboxItem,
  type PaymentAgreementPart,
  type PaymentItem,
  type PaymentsFileItem,
  type RejectedPayment,
  RejectedPaymentType,
  type ScanAndPayItem,
} from '~/api/types/paymentItems';
import { SegmentType } from '~/api/types/SegmentType';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { toDateTimeString, toLocalDay } from '~/base/helpers/dates';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { compileNumberOfPaymentsLabelPlural } from '~/content/labels/labelTemplates';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import {
  mapPaymentAgreementStatusLabel,
  type StatusLabels,
} from '~/ui/scenes/payment-agreements/shared/paymentAgreementStatusLabels';
import { isForeignTransfer } from './paymentItemKinds';
import { getPendingAgreement } from './paymentItemPermissions';

export type PaymentItemLabels = {
  paymentTypeLabelGiro: string;
  paymentTypeLabelAccount: string;
  paymentTypeLabelForeing: string;
  paymentTypeLabelScanPay: string;
  paymentTypeLabelEfaktura: string;
  paymentTypeLabelPaymentAgreementRecurringTransfer: string;
  paymentTypeLabelPaymentAgreementBsAgreement: string;
  paymentTypeLabelPaymentAgreementAvtaleGiro: string;
  paymentTypeLabelPaymentAgreementAutoGiro: string;
  eInvoiceStatusDeletedLabel: string;
  eInvoiceStatusProcessedLabel: string;
  eInvoiceStatusUnpaidLabel: string;
  numberOfPaymentsLabelSingular: string;
  numberOfPaymentsLabelPlural: string;
  paymentStatusTypes?: readonly LabelMapping[];
};

/** What a row of the outbox says. */
export type PaymentItemDisplayModel = {
  title: string;
  subtitle?: string;
  /** Where the title doesn't say who gets the money. */
  receiver?: string;
  amount?: string;
  date?: string;
  icon: IconN80Name;
  paymentTypeLabel: string;
  status?: string;
  /** The item needs attention: it has expired, is overdue or was refused. */
  highlightStatus?: boolean;
};

type Context = {
  i18n: I18n;
  labels: PaymentItemLabels;
  agreementLabels: StatusLabels;
  segment?: SegmentType;
};

const refusedAgreementStatuses: readonly string[] = [
  PaymentAgreementStatus.AGREEMENT_CREATE_DENIED,
  PaymentAgreementStatus.AGREEMENT_DELETE_DENIED,
  PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_DENIED,
  PaymentAgreementStatus.PAYMENT_REFUSE_DENIED,
];

type AccountNumber = Partial<BankAccountNumber> | undefined;

/** Nothing for an account that the bank leaves out: some countries would write zeros. */
export const formatAccount = ({ formatAccountAndClearingNumber }: I18n, account: AccountNumber) =>
  account?.accountNumber
    ? formatAccountAndClearingNumber(account.accountNumber, account.clearingNumber ?? '')
    : '';

/** An account abroad is written as its own country does it. */
const formatReceiver = (i18n: I18n, account: AccountNumber, isAbroad: boolean) =>
  isAbroad ? account?.accountNumber : formatAccount(i18n, account);

const isOverdue = (date: string) => toDateTimeString(date) < toDateTimeString(Date.now());

export const getRejectedPaymentTypeLabel = (
  labels: Pick<
    PaymentItemLabels,
    'paymentTypeLabelForeing' | 'paymentTypeLabelAccount' | 'paymentTypeLabelGiro'
  >,
  paymentType: RejectedPaymentType,
): string => {
  switch (paymentType) {
    case RejectedPaymentType.FOREIGN_TRANSFER:
      return labels.paymentTypeLabelForeing;
    case RejectedPaymentType.MONEY_TRANSFER:
      return labels.paymentTypeLabelAccount;
    case RejectedPaymentType.GIRO_PAYMENT:
      return labels.paymentTypeLabelGiro;
    default:
      return paymentType;
  }
};

const describePayment = (payment: OutboxItem, { i18n, labels, segment }: Context) => {
  const { giroPayment, originalAmount, outboxStatus, dueDate } = payment;
  const common = {
    amount: formatMoney(i18n, originalAmount),
    date: i18n.formatShortDate(dueDate),
    status: getLabelMapping(labels.paymentStatusTypes, outboxStatus),
    highlightStatus: outboxStatus === OutboxPaymentStatus.EXPIRED || isOverdue(dueDate),
  };
  if (isOutboxAccountItem(payment)) {
    const { debitAccount, creditAccount, transactionNoteSender } = payment.accountToAccount;
    const note = segment === SegmentType.BUSINESS && transactionNoteSender;
    const isAbroad = isForeignTransfer(payment);
    const receiver = formatReceiver(i18n, creditAccount, isAbroad);
    return {
      ...common,
      title: formatAccount(i18n, debitAccount),
      subtitle: note || receiver,
      receiver,
      icon: 'arrowTowards' as const,
      paymentTypeLabel: isAbroad ? labels.paymentTypeLabelForeing : labels.paymentTypeLabelAccount,
    };
  }
  return {
    ...common,
    title: giroPayment?.creditorName || giroPayment?.giroNumber || '',
    subtitle: giroPayment && formatAccount(i18n, giroPayment.debitAccount),
    icon: 'document' as const,
    paymentTypeLabel: labels.paymentTypeLabelGiro,
  };
};

const describeRejectedPayment = (payment: RejectedPayment, { i18n, labels }: Context) => ({
  title: formatAccount(i18n, payment.debitAccount),
  subtitle: formatReceiver(
    i18n,
    payment.receiver,
    payment.paymentType === RejectedPaymentType.FOREIGN_TRANSFER,
  ),
  amount: formatMoney(i18n, payment.originalAmount),
  date: i18n.formatShortDate(payment.paymentDate),
  icon: 'arrowTowards' as const,
  paymentTypeLabel: getRejectedPaymentTypeLabel(labels, payment.paymentType),
  status: getLabelMapping(labels.paymentStatusTypes, payment.status),
});

const describeScannedBill = ({ voucher, status }: ScanAndPayItem, { i18n, labels }: Context) => {
  const transferDate = voucher?.transferDate;
  return {
    title: voucher?.recipientName || '…',
    subtitle: '…',
    amount: voucher?.totalAmount
      ? formatMoney(i18n, { amount: voucher.totalAmount, currencyCode: voucher.currencyCode })
      : undefined,
    date: transferDate && i18n.formatShortDate(transferDate),
    icon: 'scanDoc' as const,
    paymentTypeLabel: labels.paymentTypeLabelScanPay,
    status: getLabelMapping(labels.paymentStatusTypes, status),
    highlightStatus: !!transferDate && isOverdue(transferDate),
  };
};

/** What the lists of files and of payments say alike. */
type File = Pick<
  PaymentsFileItem,
  'noOfPayments' | 'currencyTotals' | 'createdTimestamp' | 'status'
> & { readonly fileName?: string };

export const describeFile = (
  file: File,
  { i18n, labels }: Pick<Context, 'i18n' | 'labels'>,
): PaymentItemDisplayModel => {
  const { fileName = '', noOfPayments, currencyTotals, createdTimestamp, status } = file;
  return {
    title: fileName,
    amount: currencyTotals?.length === 1 ? formatMoney(i18n, currencyTotals[0]) : undefined,
    date: i18n.formatShortDate(toLocalDay(createdTimestamp)),
    icon: 'document',
    paymentTypeLabel:
      noOfPayments === undefined
        ? ''
        : compileNumberOfPaymentsLabelPlural(
            noOfPayments === 1
              ? labels.numberOfPaymentsLabelSingular
              : labels.numberOfPaymentsLabelPlural,
            { numberOfPayments: String(noOfPayments) },
          ),
    status: getLabelMapping(labels.paymentStatusTypes, status),
    highlightStatus: status === OutboxPaymentStatus.EXPIRED,
  };
};

export const getAgreementTypeLabel = (part: PaymentAgreementPart, labels: PaymentItemLabels) => {
  if (part.recurringTransfer) {
    return labels.paymentTypeLabelPaymentAgreementRecurringTransfer;
  }
  if (part.bsAgreement) {
    return labels.paymentTypeLabelPaymentAgreementBsAgreement;
  }
  return part.avtaleGiro
    ? labels.paymentTypeLabelPaymentAgreementAvtaleGiro
    : labels.paymentTypeLabelPaymentAgreementAutoGiro;
};

const describeAgreement = (
  part: PaymentAgreementPart,
  { i18n, labels, agreementLabels }: Context,
) => {
  const agreement = getPendingAgreement(part);
  const directDebit = part.bsAgreement ?? part.avtaleGiro ?? part.autoGiro;
  // Nobody approves a direct debit without seeing whose it is.
  const receiver = part.recurringTransfer
    ? formatAccount(i18n, part.recurringTransfer.creditor)
    : directDebit?.creditor?.name;
  return (
    agreement && {
      title: formatAccount(i18n, agreement.debitor),
      subtitle: receiver,
      receiver,
      amount: formatMoney(i18n, part.recurringTransfer?.amount),
      icon: part.bsAgreement ? ('betalingsservice' as const) : ('arrowTowards' as const),
      paymentTypeLabel: getAgreementTypeLabel(part, labels),
      status: part.bsAgreement
        ? mapPaymentAgreementStatusLabel(part.bsAgreement.status, agreementLabels)
        : getLabelMapping(labels.paymentStatusTypes, agreement.status),
      highlightStatus: refusedAgreementStatuses.includes(agreement.status),
    }
  );
};

const getEInvoiceStatusLabel = (status: EInvoiceStatus, labels: PaymentItemLabels): string => {
  switch (status) {
    case EInvoiceStatus.DELETED:
      return labels.eInvoiceStatusDeletedLabel;
    case EInvoiceStatus.PROCESSED:
      return labels.eInvoiceStatusProcessedLabel;
    case EInvoiceStatus.UNPAID:
      return labels.eInvoiceStatusUnpaidLabel;
    default:
      return status;
  }
};

const describeEInvoice = (
  title: string,
  invoice: { dueDate: string; amount: AmountWithCurrency; status: EInvoiceStatus },
  { i18n, labels }: Context,
) => ({
  title,
  amount: formatMoney(i18n, invoice.amount),
  date: i18n.formatShortDate(invoice.dueDate),
  icon: 'eFaktura' as const,
  paymentTypeLabel: labels.paymentTypeLabelEfaktura,
  status: getEInvoiceStatusLabel(invoice.status, labels),
});

const describeUnknown = ({ itemSource }: PaymentItem) => ({
  title: itemSource,
  subtitle: '…',
  icon: 'questionmark' as const,
  paymentTypeLabel: 'Ukendt',
});

export const describePaymentItem = (
  item: PaymentItem,
  context: Context,
): PaymentItemDisplayModel => {
  switch (item.itemSource) {
    case PaymentItemSource.OUTBOX:
      return describePayment(item.outboxItem, context);
    case PaymentItemSource.REJECTED_PAYMENT:
      return describeRejectedPayment(item.rejectedPaymentItem, context);
    case PaymentItemSource.SCAN_PAY:
      return describeScannedBill(item.scanAndPayItem, context);
    case PaymentItemSource.PAYMENTS_FILE:
      return describeFile(item.paymentsFile, context);
    case PaymentItemSource.PAYMENT_AGREEMENT:
      return describeAgreement(item.paymentAgreementItem, context) ?? describeUnknown(item);
    case PaymentItemSource.EFAKTURA:
      return describeEInvoice(item.eInvoiceItem.issuer?.name ?? '', item.eInvoiceItem, context);
    case PaymentItemSource.EFAKTURASWEDEN:
      return describeEInvoice(item.eInvoiceSeItem.senderName, item.eInvoiceSeItem, context);
    default:
      return describeUnknown(item);
  }
};
