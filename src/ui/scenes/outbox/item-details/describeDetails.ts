import { isGiroSystemTypeSE } from '~/api/guards/giroGuards';
import {
  isEInvoicePaymentItemDetails,
  isEInvoiceSwedenPaymentItemDetails,
  isForeignTransferPaymentItemDetails,
  isGiroPaymentPaymentItemDetails,
  isMoneyTransferPaymentItemDetails,
  isPayFromAccountAbroadPaymentItemDetails,
  isTakeHomeFromAccountAbroadPaymentItemDetails,
} from '~/api/guards/paymentItemDetailsGuards';
import { Country } from '~/api/types/Country';
import type { ForeignTransferRecipient } from '~/api/types/foreignTransfers';
import type { GiroData } from '~/api/types/giro';
import type { PayFromAccountAbroadItem, PaymentItemDetails } from '~/api/types/paymentItems';
import type { SigningInformation } from '~/api/types/signing';
import { formatCompleteAccount } from '~/content/formatting/formatCompleteAccount';
import type { I18n } from '~/content/formatting/i18n';

/** In one or several lines. */
export type DetailValue = string | readonly (string | null | undefined)[] | undefined;

/** What the kinds of payments tell alike. */
type PaymentFacts = {
  receiver?: DetailValue;
  textToReceiver?: string;
  rejectedReason?: string;
  paymentDate?: string;
  ownText?: string;
  signingInformation?: SigningInformation;
};

/** Swedish e-invoices may go to other systems than the two of the country. */
const formatGiro = ({ country, formatGiroNumber }: I18n, giroData?: GiroData) =>
  !giroData?.giroNumber || (country === Country.SE && !isGiroSystemTypeSE(giroData.giroType))
    ? giroData?.giroNumber
    : formatGiroNumber(giroData);

const describeBankAbroad = ({ bank, accountNumber }: ForeignTransferRecipient = {}) => {
  const account = [accountNumber, bank?.name].filter(Boolean).join(' ');
  const code = bank?.bankCode || bank?.bicSwift;
  return code ? `${account}\n${' '.repeat(8)}${code}` : account;
};

const describeAccountAbroad = (
  { formatAccountNumber }: I18n,
  { creditAccountNumber, recipient: { bank } = {} }: PayFromAccountAbroadItem,
) => [
  formatAccountNumber(creditAccountNumber),
  bank?.bicSwift,
  bank?.bankCode,
  bank?.name,
  ...(bank?.address ?? []),
  bank?.countryCode,
];

export const describeDetails = (details: PaymentItemDetails, i18n: I18n): PaymentFacts => {
  if (isMoneyTransferPaymentItemDetails(details)) {
    const { creditAccount, transferDate, transactionNoteReceiver, transactionNoteSender, ...rest } =
      details.item.moneyTransfer;
    return {
      receiver: formatCompleteAccount(i18n, creditAccount) ?? '',
      textToReceiver: transactionNoteReceiver,
      rejectedReason: rest.rejectedReason,
      paymentDate: transferDate,
      ownText: transactionNoteSender,
      signingInformation: rest.signingInformation,
    };
  }
  if (isGiroPaymentPaymentItemDetails(details)) {
    const { giroData, paymentDate, transactionNoteSender, rejectedReason, signingInformation } =
      details.item.giroPayment;
    return {
      receiver: formatGiro(i18n, giroData) ?? '',
      textToReceiver: giroData?.advisText,
      rejectedReason,
      paymentDate,
      ownText: transactionNoteSender,
      signingInformation,
    };
  }
  if (isForeignTransferPaymentItemDetails(details)) {
    const { recipient, messageToPayee, transferDate, rejectedReason, signingInformation } =
      details.item.foreignTransfer;
    return {
      receiver: describeBankAbroad(recipient),
      textToReceiver: messageToPayee,
      rejectedReason,
      paymentDate: transferDate,
      signingInformation,
    };
  }
  if (isEInvoicePaymentItemDetails(details)) {
    const { creditAccountNumber, dueDate, eFakturaReference } = details.item.eInvoice;
    return {
      receiver: creditAccountNumber && i18n.formatAccountNumber(creditAccountNumber),
      paymentDate: dueDate,
      ownText: eFakturaReference,
    };
  }
  if (isEInvoiceSwedenPaymentItemDetails(details)) {
    const { giroData, dueDate, referenceText } = details.item.eInvoiceSe;
    return {
      receiver: formatGiro(i18n, giroData),
      paymentDate: dueDate,
      ownText: referenceText,
    };
  }
  if (isPayFromAccountAbroadPaymentItemDetails(details)) {
    const { messageToPayee, paymentDate, signingInformation } = details.item;
    return {
      receiver: describeAccountAbroad(i18n, details.item),
      textToReceiver: messageToPayee,
      paymentDate,
      signingInformation,
    };
  }
  if (isTakeHomeFromAccountAbroadPaymentItemDetails(details)) {
    const { creditAccount, paymentDate, signingInformation } = details.item;
    return {
      receiver: formatCompleteAccount(i18n, creditAccount),
      paymentDate,
      signingInformation,
    };
  }
  return {};
};
