/*
 * Turns a loaded future payment into the payload that opens the payment form for changing it.
 * createEditPayload asks createForm for a form type and its values, and adds the payment's key and
 * the edit marker. createForm first makes sure that the list item and the details agree on the
 * type, then chooses by type and by the customer's country. Each builder renames the payment's
 * fields to those of its own form, and the date format differs between forms. Kinds without a form
 * give undefined all the way out.
 */
import {
  isFutureForeignTransferDetails,
  isFutureGiroPaymentDetails,
  isFutureMoneyTransferDetails,
  isFutureScheduledPaymentDetails,
} from '~/api/guards/futurePaymentGuards';
import type { BankAccountNumber } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import type {
  FutureForeignTransfer,
  FutureGiroPayment,
  FutureMoneyTransfer,
  FuturePaymentDetails,
} from '~/api/types/futurePayments';
import type { AmountWithCurrency } from '~/api/types/money';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getWholeAccountNumberNO } from '~/content/formatting/getWholeAccountNumberNO';
import { getOriginalAmount } from '~/ui/scenes/payments/shared/getOriginalAmount';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import type { FuturePaymentListItem } from '~/ui/views/account-activity/AccountListSection';

/**
 * The facts about the customer that decide the form. The ownership check is passed in as a
 * function, so nothing here needs to know the list of accounts.
 */
type Customer = {
  readonly country: Country;
  readonly nationalCurrencyCode: string | undefined;
  readonly isOwnAccount: (account: BankAccountNumber) => boolean;
};

/** The foreign form's approval. It opens at an earlier panel if something is missing there. */
const FOREIGN_APPROVE_PANEL_INDEX = 4;

/** The forms take no sign. */
const getAmount = (payment: { readonly originalAmount?: AmountWithCurrency }) =>
  Math.abs(getOriginalAmount(payment).amount?.decimalValue ?? 0);

/**
 * The values that the Norwegian and the other transfer forms have in common. The sender's note is
 * among them; the receiver's note is not, because its field name differs by form.
 */
const getTransferValues = (transfer: FutureMoneyTransfer, { nationalCurrencyCode }: Customer) => {
  const { currencyCode } = getOriginalAmount(transfer);
  // For a DKK customer, EUR adds a currencyCode while DKK adds no key at all, since spreading
  // false adds nothing. If the national currency is unknown, any currency that the payment has is
  // included. The date is read as UTC, so '2024-03-04T00:00:00' stays on 4 March in every time
  // zone.
  return {
    accountFrom: transfer.accountCombinedKey,
    amount: getAmount(transfer),
    // The form starts in the national currency.
    ...(currencyCode !== nationalCurrencyCode && { currencyCode }),
    transferDate: dateUtc(transfer.transferDate).toDate(),
    transactionNoteSender: transfer.transactionNoteSender,
  };
};

/**
 * An own account keeps its number and clearing number apart. Any other receiver gets one whole
 * number instead, so 45 and 123 become '45123', and the message goes under advisText.
 */
const createNorwegianTransferForm = (transfer: FutureMoneyTransfer, customer: Customer) => {
  const { creditAccount, transactionNoteReceiver } = transfer;
  const { accountNumber, clearingNumber } = creditAccount;
  const values = getTransferValues(transfer, customer);
  // The domestic type stays undetermined for own accounts in Norway, unlike in createTransferForm,
  // where ownership settles it.
  return customer.isOwnAccount(creditAccount)
    ? {
        type: PaymentTransferType.INTERNAL_NO,
        domesticTransferType: PaymentDomesticTransferType.UNDETERMINED,
        values: { ...values, transactionNoteReceiver, accountNumber, clearingNumber },
      }
    : {
        type: PaymentTransferType.EXTERNAL_NO,
        domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
        values: {
          ...values,
          advisText: transactionNoteReceiver,
          giroNumberNO: getWholeAccountNumberNO(accountNumber, clearingNumber),
        },
      };
};

/**
 * Used for every country but Norway. The form type is the same for own and other accounts, and
 * only the domestic type tells them apart.
 */
const createTransferForm = (transfer: FutureMoneyTransfer, customer: Customer) => {
  const { creditAccount, transactionNoteReceiver } = transfer;
  const { accountNumber, clearingNumber } = creditAccount;
  return {
    type: PaymentTransferType.DOMESTIC,
    domesticTransferType: customer.isOwnAccount(creditAccount)
      ? PaymentDomesticTransferType.INTERNAL_ACCOUNT
      : PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
    values: {
      ...getTransferValues(transfer, customer),
      transactionNoteReceiver,
      accountNumber,
      clearingNumber,
    },
  };
};

/**
 * The five sender lines are matched to name, address, postal code and city purely by position, so
 * their order matters. The date is passed on as the text it came as, unlike in the transfer forms.
 */
const createDanishGiroForm = (payment: FutureGiroPayment) => ({
  type: PaymentTransferType.PAYMENT_SLIP,
  values: {
    accountFrom: payment.accountCombinedKey,
    amount: getAmount(payment),
    transferDate: payment.paymentDate,
    giroType: payment.giroData.giroType,
    creditor: payment.giroData.giroNumber,
    debitor: payment.giroData.ocr,
    giroDkName: payment.senderNameAndAddress1,
    giroDkAddressLine1: payment.senderNameAndAddress2,
    giroDkAddressLine2: payment.senderNameAndAddress3,
    giroDkPostalCode: payment.senderNameAndAddress4,
    giroDkCity: payment.senderNameAndAddress5,
    giroDkNoteReceiver: payment.giroData.advisText,
    giroDkNoteSender: payment.transactionNoteSender,
  },
});

/**
 * One set of slip values serves two forms, which differ in type, date format and the fields around
 * them.
 */
const createSwedishGiroForm = (payment: FutureGiroPayment, isEInvoice: boolean) => {
  const { giroNumber, giroType, ocr, advisText } = payment.giroData;
  // Holds only what both forms take; the date and the account are left to the branches. Note the
  // form's spelling oCR for the payment's ocr.
  const values = {
    amount: getAmount(payment),
    giroNumber,
    giroType,
    oCR: ocr,
    advisText,
    transactionNoteSender: payment.transactionNoteSender,
  };
  // The e-invoice form gets the currency, the invoice references and a date rewritten through UTC,
  // so that the day does not shift. The plain slip gets the paying account and the date unchanged,
  // but no currency.
  return isEInvoice
    ? {
        type: PaymentTransferType.EFAKTURA_SE,
        externalReferences: payment.externalReferences,
        values: {
          ...values,
          currencyCode: getOriginalAmount(payment).currencyCode,
          transferDate: toDateTimeString(dateUtc(payment.paymentDate).toDate()),
        },
      }
    : {
        type: PaymentTransferType.PAYMENT_SLIP,
        values: {
          ...values,
          accountFrom: payment.accountCombinedKey,
          transferDate: payment.paymentDate,
        },
      };
};

/**
 * The receiver and the bank may each be missing, and their fields then become undefined one by
 * one, so a payment with gaps still opens the form.
 */
const createForeignTransferForm = (transfer: FutureForeignTransfer) => {
  const { recipient } = transfer;
  const bank = recipient?.bank;
  // The addresses are copied, so a change to the form's lists leaves the loaded payment as it was.
  // An empty BIC becomes undefined and so counts as missing, not as filled in with nothing. The
  // paying account comes from debitor here, not from accountCombinedKey.
  return {
    type: PaymentTransferType.FOREIGN,
    requestInitialPanelIndex: FOREIGN_APPROVE_PANEL_INDEX,
    externalReferences: transfer.externalReferences,
    values: {
      accountFrom: transfer.debitor,
      amount: getAmount(transfer),
      currencyCode: getOriginalAmount(transfer).currencyCode,
      transferDate: transfer.transferDate,
      recipient_accountNumber: recipient?.accountNumber,
      recipient_address: recipient?.address && [...recipient.address],
      recipient_name: recipient?.name,
      recipient_countryCode: recipient?.countryCode,
      recipient_bank_name: bank?.name,
      recipient_bank_address: bank?.address && [...bank.address],
      recipient_bank_bankCode: bank?.bankCode,
      recipient_bank_bicSwift: bank?.bicSwift || undefined,
      recipient_bank_countryCode: bank?.countryCode,
      clearingCode: transfer.clearingCode,
      transferPriority: transfer.transferPriority,
      paymentCode: transfer.paymentCode,
      paymentCodeMessage: transfer.paymentCodeMessage,
      ownText: transfer.ownText,
      costType: transfer.costType,
      messageToPayee: transfer.messageToPayee,
    },
  };
};

/**
 * The few fields needed from the list entry, so a caller can pass less than a whole entry.
 */
type Item = Pick<
  FuturePaymentListItem,
  'futurePaymentCombinedKey' | 'scheduledPaymentType' | 'externalReferences'
>;

/**
 * Ends in undefined when the payment is not a scheduled one, when the types disagree, or when the
 * type has no form.
 */
const createForm = (item: Item, details: FuturePaymentDetails, customer: Customer) => {
  if (!isFutureScheduledPaymentDetails(details)) {
    return undefined;
  }
  const { scheduledPaymentDetails: payment } = details;
  // The list entry and the details are separate records. If they name different types, the form
  // could be filled from the wrong kind of payment, so nothing is opened.
  if (payment.type !== item.scheduledPaymentType) {
    return undefined;
  }
  // The guards narrow the payment, so that its payload can be read without a cast.
  if (isFutureMoneyTransferDetails(payment)) {
    // Both builders take the same arguments, so the country only chooses between them.
    const create =
      customer.country === Country.NO ? createNorwegianTransferForm : createTransferForm;
    return create(payment.moneyTransfer, customer);
  }
  if (isFutureGiroPaymentDetails(payment)) {
    // The e-invoice reference is taken from the list item, and an empty one counts as none. Every
    // country other than Sweden gets the Danish slip.
    return customer.country === Country.SE
      ? createSwedishGiroForm(payment.giroPayment, Boolean(item.externalReferences?.eFaktura))
      : createDanishGiroForm(payment.giroPayment);
  }
  // The last kind that has a form; AvtaleGiro and pre-notifications, among others, end here as
  // undefined.
  return isFutureForeignTransferDetails(payment)
    ? createForeignTransferForm(payment.foreignTransfer)
    : undefined;
};

/** What the payment form is opened with to change a payment; nothing for kinds that have no form. */
export const createEditPayload = (
  item: Item,
  details: FuturePaymentDetails,
  customer: Customer,
) => {
  // Callers must be ready for undefined, which is passed on as it is instead of a payload without
  // a form type.
  const form = createForm(item, details, customer);
  return (
    form && {
      ...form,
      payloadType: PaymentPayloadType.EDIT_FUTURE,
      futurePaymentCombinedKey: item.futurePaymentCombinedKey,
    }
  );
};
