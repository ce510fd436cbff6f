/*
 * Turns the movement behind a future payment into the details that a customer can open. The kind
 * of the movement's way decides the shape: an outer payment type with its own member, or a
 * scheduled payment that holds a second, inner type with a member for that. The fields common to
 * ordered payments are made once and spread into the branches, where the order of the spreads
 * decides which value wins. Bills also depend on the country of the demo, and pensions and
 * standing orders have builders of their own.
 */
import type { BankAccountNumber } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  FuturePaymentDetailsType,
  FutureScheduledPaymentDetailsType,
  RecurringTransferFrequency,
} from '~/api/types/enums';
import { TransferType } from '~/api/types/foreignTransfers';
import type {
  FuturePaymentDetails,
  FutureScheduledPaymentDetails,
} from '~/api/types/futurePayments';
import { dateUtc } from '~/base/helpers/dates';
import { getAccount } from '~/mocks/customer/accounts';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import type { DatedMovement } from '~/mocks/customer/movements';
import { findAgreement } from '~/mocks/customer/paymentAgreements';
import { getPensionInterval, PENSION_FREQUENCY } from '~/mocks/customer/pension';
import { money } from '~/mocks/stubs/kit/amounts';
import { createGiroData, createReference, toNamedAccount } from './transactionDetails';

const Type = FutureScheduledPaymentDetailsType;

/**
 * The outer type is the same for every scheduled payment, so a reader has to look at the inner
 * type to know which member is filled.
 */
const scheduled = (details: FutureScheduledPaymentDetails): FuturePaymentDetails => ({
  paymentType: FuturePaymentDetailsType.SCHEDULED_PAYMENT,
  scheduledPaymentDetails: details,
});

/** What every payment tells that the customer has ordered. */
const describeOrder = (
  accountCombinedKey: string,
  { key, value, externalReferences }: DatedMovement,
) => {
  const { currency, fullName } = getDemoCustomer();
  const accountAmount = money(value, currency);
  // The original amount starts out as the very same object as the account amount; only the branch
  // for transfers abroad replaces it. The creation date is the day of the call in UTC, not a
  // stored one, and the customer stands as both creator and approver.
  return {
    accountCombinedKey,
    accountAmount,
    originalAmount: accountAmount,
    debitorAccount: getAccount(accountCombinedKey),
    createdDate: dateUtc().format('YYYY-MM-DD'),
    bankReference: createReference(key, 10),
    externalReferences,
    signingInformation: { creator: { name: fullName }, approver: { name: fullName } },
  };
};

const describeBill = (
  accountCombinedKey: string,
  movement: DatedMovement,
  creditor: string,
): FuturePaymentDetails => {
  const order = describeOrder(accountCombinedKey, movement);
  const { accountAmount, originalAmount, debitorAccount } = order;
  const { date: paymentDate, text } = movement;
  // The numbers are made from the creditor's name and not from the movement's key. findGiroNumber
  // does the same for the receipt of an edit, so the two must keep using the same argument to show
  // the same number.
  const { giroNumber, ...giroData } = createGiroData(creditor);
  switch (getDemoCountry()) {
    case Country.NO:
      return scheduled({
        type: Type.AVTALE_GIRO,
        avtaleGiroPayment: {
          ...order,
          ...giroData,
          paymentDate,
          transactionText: text,
          transactionNoteSender: text,
          creditAccount: {
            accountName: creditor,
            accountNumber: giroNumber,
            clearingNumber: giroNumber.slice(0, 4),
          },
        },
      });
    case Country.SE:
      return {
        paymentType: FuturePaymentDetailsType.AUTO_GIRO,
        autoGiro: {
          accountAmount,
          originalAmount,
          debitorAccount,
          paymentDate,
          giroNumber,
          creditorName: creditor,
          debitorPaymentNumber: giroNumber.slice(1),
        },
      };
    default:
      // Countries other than Norway and Sweden end here. The other numbers are cut from the giro
      // number: 12345678 gives the customer number 2345678 and the creditor identification
      // 1234567.
      return {
        paymentType: FuturePaymentDetailsType.BS_AGREEMENT,
        bsAgreement: {
          amount: accountAmount,
          debitorAccount,
          paymentDate,
          pbsCreditorName: creditor,
          pbsAgreementNumber: giroNumber,
          pbsCustomerNumber: giroNumber.slice(1),
          pbsCreditorIdentification: giroNumber.slice(0, 7),
          pbsDebitorGroupNumber: '00001',
          pbsDetailedText: text,
        },
      };
  }
};

const describePension = (
  accountCombinedKey: string,
  { value, date }: DatedMovement,
  { accountNumber, clearingNumber }: BankAccountNumber,
): FuturePaymentDetails => ({
  paymentType: FuturePaymentDetailsType.REPEATING_PENSION,
  repeatingPension: {
    transactionAmount: money(value, getDemoCustomer().currency),
    debitorAccount: getAccount(accountCombinedKey),
    creditorAccount: { accountNumber, clearingNumber },
    paymentDate: date,
    paymentFrequency: getPensionInterval(),
    frequency: PENSION_FREQUENCY,
  },
});

const describeStandingOrder = (
  accountCombinedKey: string,
  movement: DatedMovement,
  other: ReturnType<typeof toNamedAccount>,
): FuturePaymentDetails => {
  const { value, text, date } = movement;
  // Without an agreement the empty object stands in, so the frequency becomes monthly and the
  // message stays undefined. An agreement that has no frequency gets the same default.
  const { frequency = RecurringTransferFrequency.EVERY_MONTH, message } =
    findAgreement(accountCombinedKey, movement) ?? {};
  const account = getAccount(accountCombinedKey);
  const transactionAmount = money(value, getDemoCustomer().currency);
  // The sign tells the direction. With -200 the customer's account is the debitor and the other
  // one the creditor; with 200 they change places, and zero counts as incoming.
  const [debitorAccount, creditorAccount] = value < 0 ? [account, other] : [other, account];
  return {
    paymentType: FuturePaymentDetailsType.REGULAR_PAYMENT,
    recurringPayment: {
      transactionAmount,
      originalAmount: transactionAmount,
      debitorAccount,
      creditorAccount,
      paymentDate: date,
      transactionText: text,
      messageToReceiver: message,
      paymentFrequency: frequency,
      frequency,
    },
  };
};

/** What the details of a future payment tell beside its row. */
export const describeFuturePayment = (
  accountCombinedKey: string,
  movement: DatedMovement,
): FuturePaymentDetails => {
  const { way, text, date, key } = movement;
  const order = describeOrder(accountCombinedKey, movement);
  // A kind without a case of its own is told as a plain scheduled payment by the default branch.
  switch (way.kind) {
    case 'bill':
      return describeBill(accountCombinedKey, movement, way.creditor);
    case 'standingOrder':
      return way.isPension
        ? describePension(accountCombinedKey, movement, way.other)
        : describeStandingOrder(accountCombinedKey, movement, toNamedAccount(way.other));
    case 'transfer':
      // The request comes first, so a field of the same name in the order wins over it, and the
      // fields written out below win over both. Moving the request down would let it replace the
      // amounts and the account worked out here.
      return scheduled({
        type: Type.MONEY_TRANSFER,
        moneyTransfer: {
          ...way.request,
          ...order,
          creditAccount: toNamedAccount(way.to),
          transferDate: date,
          transactionNoteSender: text,
          transactionNoteReceiver: way.message,
        },
      });
    case 'slip':
      // A slip that has its own giro data shows that, for example after an edit has stored it.
      // Otherwise the data is made from the payment's key, which is also what changeWay and
      // findGiroNumber start from.
      return scheduled({
        type: Type.GIRO_PAYMENT,
        giroPayment: {
          ...way.request,
          ...order,
          giroData: way.giroData ?? createGiroData(key),
          paymentDate: date,
          transactionNoteSender: text,
          receiverName: way.creditor,
        },
      });
    case 'abroad':
      // Here the transfer is spread after the order and wins over it, and the fields below win
      // again. The transfer's amount is turned negative, so 100 EUR gives an original amount of
      // -100 EUR, while the account amount stays in the customer's currency. A missing amount
      // counts as 0 and a missing currency as the customer's. The transfer type looks at the
      // currency alone, not at the receiver's country.
      return scheduled({
        type: Type.FOREIGN_TRANSFER,
        foreignTransfer: {
          ...order,
          ...way.transfer,
          originalAmount: money(
            -(way.transfer.amount ?? 0),
            (way.transfer.currencyCode ?? getDemoCustomer().currency) as CurrencyCode,
          ),
          transferDate: date,
          ownText: text,
          transferType:
            way.transfer.currencyCode === CurrencyCode.EUR
              ? TransferType.EURO_TRANSFER
              : TransferType.OTHER_TRANSFER,
          debitor: accountCombinedKey,
        },
      });
    case 'income': {
      const { from } = way;
      // Money comes in, so the sender has to replace the customer's account that the order names
      // as debitor. This works only because debitorAccount is written after the spread.
      return scheduled({
        type: Type.PRE_NOTIFICATION,
        preNotification: {
          ...order,
          debitorAccount: toNamedAccount(from),
          creditAccount: getAccount(accountCombinedKey),
          paymentDate: date,
          transactionText: text,
          senderNameAndAddress1: from.name,
          senderNameAndAddress2: from.addressLines[0],
          senderNameAndAddress3: from.addressLines[1],
        },
      });
    }
    case 'reservation':
      // The movement's date is when the reservation was made, and it runs out seven days later:
      // one from 28 January expires on 4 February.
      return {
        paymentType: FuturePaymentDetailsType.RESERVATION,
        reservation: {
          accountAmount: order.accountAmount,
          originalAmount: order.originalAmount,
          debitorAccount: order.debitorAccount,
          creationDate: date,
          expirationDate: dateUtc(date).add(7, 'day').format('YYYY-MM-DD'),
          transactionText: text,
        },
      };
    case 'collection':
      // Only the type is told here; the payments within the collection are fetched through
      // listFutureCombinedPostings.
      return scheduled({ type: Type.COMBINED_POSTING });
    default:
      return scheduled({
        type: Type.SCHEDULED_PAYMENT,
        scheduledPayment: { ...order, paymentDate: date, transactionText: text },
      });
  }
};
