import type { NamedBankAccountNumber } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import {
  FuturePaymentDetailsType,
  FutureScheduledPaymentDetailsType,
  GiroTypeDK,
  RecurringTransferFrequency,
} from '~/api/types/enums';
import { CostType, TransferPriority, TransferType } from '~/api/types/foreignTransfers';
import {
  FrequencyType,
  type FutureAutoGiroDetails,
  type FutureAvtaleGiroPaymentDetails,
  type FutureBsAgreementDetails,
  type FutureForeignTransferDetails,
  type FutureGiroPaymentDetails,
  type FutureMoneyTransferDetails,
  type FuturePaymentDetails,
  type FutureRecurringPaymentDetails,
  type FutureRepeatingPensionDetails,
  type FutureReservationDetails,
  type FutureScheduledDetails,
  type FutureScheduledPaymentDetail,
} from '~/api/types/futurePayments';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { SigningInformation } from '~/api/types/signing';
import { toDateTimeString } from '~/base/helpers/dates';
import { money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import {
  ACCOUNT_NUMBER,
  acceptableMockNames,
  CLEARING_NUMBER,
  END_OF_2020,
} from '~/mocks/stubs/kit/sampleValues';

const fake = createFakerInstance();

const drawName = () => fake.pick(acceptableMockNames);
const drawDay = (years: number) => toDateTimeString(fake.future(years, END_OF_2020));
const drawNumber = (min: number, max: number) => String(fake.whole(min, max));
const drawLongNumber = () => drawNumber(10_000_000, 10_000_000_000);
const drawGiroNumber = () => drawNumber(10_000_000, 1_000_000_000);
const drawPbsNumber = () => drawNumber(1_000_000, 9_999_999);
const drawTransactionType = () => fake.word().slice(0, 3);

const debitorAccount: NamedBankAccountNumber = {
  accountName: drawName(),
  accountNumber: ACCOUNT_NUMBER,
  clearingNumber: CLEARING_NUMBER,
};
const creditAccount = debitorAccount;
const accountAmount = money(fake.whole(100, 1000), getLocalCurrency());
const amounts = { accountAmount, originalAmount: accountAmount };
const signingInformation: SigningInformation = {
  creator: { name: drawName(), number: '1' },
  approver: { name: drawName(), number: '2' },
  secondApprover: { name: drawName(), number: '3' },
};
const noSender = {
  senderNameAndAddress1: '',
  senderNameAndAddress2: '',
  senderNameAndAddress3: '',
  senderNameAndAddress4: '',
  senderNameAndAddress5: '',
};

export const futureScheduledPaymentDetail: FutureScheduledPaymentDetail = {
  type: FutureScheduledPaymentDetailsType.SCHEDULED_PAYMENT,
  scheduledPayment: {
    ...amounts,
    debitorAccount,
    creditAccount,
    paymentDate: drawDay(2),
    createdDate: drawDay(1),
    messageToReceiver: fake.words(4),
    transactionText: fake.words(4),
    longAdvisText: fake.words(10),
    bankReference: fake.uuid(),
    accountCombinedKey: fake.uuid(),
    signingInformation,
  },
};

export const futureScheduledForeignPaymentStub: FutureForeignTransferDetails = {
  type: FutureScheduledPaymentDetailsType.FOREIGN_TRANSFER,
  foreignTransfer: {
    ...amounts,
    debitorAccount,
    createdDate: drawDay(1),
    transferDate: drawDay(2),
    recipient: {
      accountNumber: ACCOUNT_NUMBER,
      bank: {
        name: 'Granlund Bank',
        countryCode: Country.DK,
        address: ['Havnegade 7'],
        bankCode: fake.uuid(),
        bicSwift: drawLongNumber(),
      },
      countryCode: Country.DK,
      name: drawName(),
      address: ['Havnegade 7'],
    },
    messageToPayee: fake.words(4),
    ownText: fake.words(4),
    clearingCode: CLEARING_NUMBER,
    bankReference: fake.uuid(),
    paymentCodeMessage: fake.words(2),
    costType: CostType.RECEIVERPAYS,
    transferType: TransferType.EURO_TRANSFER,
    debitor: drawName(),
    transferPriority: TransferPriority.ORDINARY,
    paymentCode: fake.uuid(),
    externalReferences: { scanAndPay: fake.uuid(), eFaktura: fake.uuid() },
    signingInformation,
    sender: { accountNumber: '9876543210', address: ['Møllegade 12'] },
  },
};

export const futureScheduledGiroPaymentStub: FutureGiroPaymentDetails = {
  type: FutureScheduledPaymentDetailsType.GIRO_PAYMENT,
  giroPayment: {
    ...amounts,
    debitorAccount,
    paymentDate: drawDay(2),
    createdDate: drawDay(1),
    giroData: {
      giroNumber: drawGiroNumber(),
      ocr: drawGiroNumber(),
      giroType: GiroTypeDK.type71,
      advisText: fake.words(4),
    },
    transactionNoteSender: fake.words(4),
    receiverName: drawName(),
    accountCombinedKey: fake.uuid(),
    bankReference: fake.uuid(),
    externalReferences: { eFaktura: fake.uuid(), scanAndPay: fake.uuid() },
    signingInformation,
    ...noSender,
  },
};

export const futureScheduledAvtaleiroPaymentStub: FutureAvtaleGiroPaymentDetails = {
  type: FutureScheduledPaymentDetailsType.AVTALE_GIRO,
  avtaleGiroPayment: {
    giroNumber: drawGiroNumber(),
    ...amounts,
    debitorAccount,
    paymentDate: drawDay(2),
    createdDate: drawDay(1),
    transactionNoteSender: fake.words(4),
    accountCombinedKey: fake.uuid(),
    bankReference: fake.uuid(),
    signingInformation,
    ...noSender,
    creditAccount,
    kid: drawLongNumber(),
    transactionText: fake.words(4),
  },
};

export const futureScheduledMoneyTransferStub: FutureMoneyTransferDetails = {
  type: FutureScheduledPaymentDetailsType.MONEY_TRANSFER,
  moneyTransfer: {
    ...amounts,
    debitorAccount,
    creditAccount,
    transferDate: drawDay(2),
    createdDate: drawDay(1),
    transactionNoteSender: fake.words(4),
    transactionNoteReceiver: fake.words(4),
    longAdvisText: fake.words(10),
    accountCombinedKey: fake.uuid(),
    bankArchiveReference: fake.uuid(),
    creditorReference: fake.uuid(),
    endToEndReference: fake.uuid(),
    externalReferences: { eFaktura: fake.uuid(), scanAndPay: fake.uuid() },
    paymentSpeedOptions: MoneyTransferPaymentSpeedType.NORMAL,
    signingInformation,
  },
};

export const recurringPaymentStub: FutureRecurringPaymentDetails = {
  paymentType: FuturePaymentDetailsType.REGULAR_PAYMENT,
  transactionType: drawTransactionType(),
  recurringPayment: {
    transactionAmount: accountAmount,
    originalAmount: accountAmount,
    debitorAccount,
    creditorAccount: debitorAccount,
    paymentDate: drawDay(1),
    transactionText: fake.words(4),
    messageToReceiver: fake.words(4),
    bankReference: drawPbsNumber(),
    paymentFrequency: 'Every month',
    frequency: RecurringTransferFrequency.END_OF_THE_MONTH,
  },
};

export const bsAgreementStub: FutureBsAgreementDetails = {
  paymentType: FuturePaymentDetailsType.BS_AGREEMENT,
  transactionType: drawTransactionType(),
  bsAgreement: {
    amount: accountAmount,
    debitorAccount,
    paymentDate: drawDay(1),
    pbsCreditorName: drawName(),
    pbsAgreementNumber: drawPbsNumber(),
    pbsCustomerNumber: drawPbsNumber(),
    pbsCreditorIdentification: drawPbsNumber(),
    pbsDebitorGroupNumber: drawPbsNumber(),
    pbsDetailedText: 'TARN TEST ADVISLINE 1\nTARN TEST ADCVISLINE 2',
  },
};

export const reservationStub: FutureReservationDetails = {
  paymentType: FuturePaymentDetailsType.RESERVATION,
  transactionType: drawTransactionType(),
  reservation: {
    creationDate: drawDay(1),
    expirationDate: drawDay(2),
    debitorAccount,
    ...amounts,
    transactionText: fake.words(3),
  },
};

export const repeatingPensionStub: FutureRepeatingPensionDetails = {
  paymentType: FuturePaymentDetailsType.REPEATING_PENSION,
  transactionType: drawTransactionType(),
  repeatingPension: {
    transactionAmount: accountAmount,
    debitorAccount,
    creditorAccount: { clearingNumber: CLEARING_NUMBER, accountNumber: ACCOUNT_NUMBER },
    paymentDate: drawDay(1),
    paymentFrequency: fake.word(10),
    frequency: FrequencyType.EVERY_MONTH,
  },
};

export const autoGiroPaymentStub: FutureAutoGiroDetails = {
  paymentType: FuturePaymentDetailsType.AUTO_GIRO,
  transactionType: drawTransactionType(),
  autoGiro: {
    ...amounts,
    debitorAccount,
    paymentDate: drawDay(1),
    creditorName: drawName(),
    debitorPaymentNumber: fake.uuid(),
    giroNumber: drawGiroNumber(),
  },
};

export const futureScheduledPaymentDetails = (): FutureScheduledDetails => ({
  paymentType: FuturePaymentDetailsType.SCHEDULED_PAYMENT,
  scheduledPaymentDetails: fake.pick([
    futureScheduledMoneyTransferStub,
    futureScheduledGiroPaymentStub,
    futureScheduledForeignPaymentStub,
    futureScheduledPaymentDetail,
    futureScheduledAvtaleiroPaymentStub,
  ]),
  transactionType: drawTransactionType(),
});

export const futurePaymentDetailsStub = (): FuturePaymentDetails =>
  fake.pick([
    () => bsAgreementStub,
    futureScheduledPaymentDetails,
    () => recurringPaymentStub,
    () => reservationStub,
    () => repeatingPensionStub,
    () => autoGiroPaymentStub,
  ])();

export const getFuturePaymentDetailsResponse = (overrides: object = {}): FuturePaymentDetails => ({
  ...futurePaymentDetailsStub(),
  ...overrides,
});
