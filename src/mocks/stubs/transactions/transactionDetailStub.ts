/*
 * Makes up the full details of a single transaction for the mocks. The stub first draws the values
 * that several fields must share, namely the kroner value, the date and the original amount, and
 * then puts them into the nested blocks of the reply. A drawn kind decides which extra block is
 * added: direct debit, giro, foreign transfer, card or nothing. The helpers take the stub's fake
 * instance, while random enum values are drawn without it.
 */
import type { NamedBankAccountNumber } from '~/api/types/accounts';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { ExpressPaymentStatus, GiroTypeDK } from '~/api/types/enums';
import { ForeignTransferCostType } from '~/api/types/foreignTransfers';
import type { Signer } from '~/api/types/signing';
import type {
  Merchant,
  TransactionDetail,
  TransactionForeignTransferData,
} from '~/api/types/transactions';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import type { FakeData } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { randomEnumValue } from '~/mocks/stubs/kit/randomEnum';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';
import { DEFAULT_PAYMENT_TYPE, drawOriginalAmount } from './transactionStub';

/**
 * Both bounds have ten digits, so the text has ten digits and no leading zero.
 */
const getTenDigitNumber = (fake: FakeData) => String(fake.whole(1_000_000_000, 9_999_999_999));
const getClearingNumber = (fake: FakeData) => String(fake.whole(1000, 9999));

const drawSigner = (fake: FakeData): Signer => ({
  name: fake.fullName(),
  number: getTenDigitNumber(fake),
});

/**
 * Clearing number and account number are drawn as numbers but kept as text, as the type wants
 * them.
 */
const drawAccount = (fake: FakeData): NamedBankAccountNumber => ({
  clearingNumber: getClearingNumber(fake),
  accountNumber: getTenDigitNumber(fake),
  accountName: fake.accountName(),
});

const drawAddress = (fake: FakeData) => [
  fake.streetAddress(),
  fake.streetName(),
  fake.postalCode(),
  fake.city(),
];

/**
 * Every field is filled, including all the fees, so that a foreign transfer shows each line it can
 * have.
 */
const drawForeignTransferData = (fake: FakeData): TransactionForeignTransferData => {
  // The range runs equally far below and above zero. The currency is drawn anew in each call, so
  // two amounts of one transfer can differ in currency.
  const drawMoney = (limit: number) =>
    money(fake.whole(-limit, limit), randomEnumValue(CurrencyCode));
  return {
    bic: getTenDigitNumber(fake),
    ibanAccountNumber: getTenDigitNumber(fake),
    address: drawAddress(fake),
    bankAddress: drawAddress(fake),
    foreignNote: fake.sentence(),
    settledAmount: drawMoney(100_000),
    originallyOrderedAmount: drawMoney(100_000),
    exchangeRateExternal: amount(fake.whole(0, 3), 6),
    feeDeductedByBank1: drawMoney(40),
    feeDeductedByBank2: drawMoney(40),
    feeDeductedByBank3: drawMoney(40),
    feeDeductedByBank4: drawMoney(40),
    feeDeducted: drawMoney(40),
    feeDeductedAccountCurrency: drawMoney(40),
    hasAdditionalInfo: true,
    costType: randomEnumValue(ForeignTransferCostType),
  };
};

/** What only some kinds of transaction have; most have nothing. */
const drawKindData = (fake: FakeData, kind: number): Partial<TransactionDetail> => {
  // Each case returns an object with its own top-level key, which the stub spreads into the
  // details. Kind 3 falls to the default here because its card data needs the date and the
  // merchant, which the stub adds itself.
  switch (kind) {
    case 0:
      return { pbsData: { agreementNumber: getTenDigitNumber(fake), detailedText: fake.words(4) } };
    case 1:
      return {
        giroData: {
          giroType: GiroTypeDK.type71,
          giroNumber: getTenDigitNumber(fake),
          ocr: getTenDigitNumber(fake),
        },
      };
    case 2:
      return { foreignTransferData: drawForeignTransferData(fake) };
    default:
      return {};
  }
};

/**
 * The result is wrapped in a cardData key so that it can be spread in the same way as the kind
 * data; an empty object in its place leaves the key out altogether.
 */
const drawCardData = (fake: FakeData, cardTransactionTime: string, merchant: Merchant) => ({
  cardData: {
    cardNumber: String(fake.whole(100_000_000_000, 999_999_999_999)),
    cardTransactionTime,
    cardProductType: fake.word(),
    terminalId: getTenDigitNumber(fake),
    merchant,
  },
});

export const transactionDetailStub = stub<TransactionDetail>((fake, overrides) => {
  // Negative for money that leaves the account, positive for money that comes in.
  const value = fake.whole(-100_000, 100_000);
  // One date for all five date fields and for the time of the card payment, so that they can't
  // contradict each other.
  const date = fake.past(3, END_OF_2017).toISOString();
  // The same value expressed in the drawn currency: 750 kroner at a rate of 7.5 are 10000
  // hundredths, which become an original amount of 100.
  const { currencyCode, hundredths } = drawOriginalAmount(fake, value);
  // Exactly one of the two references is present, never both.
  const externalReferences =
    fake.whole(0, 100) > 50 ? { eFaktura: fake.uuid() } : { scanAndPay: fake.uuid() };
  // Kinds 0 to 2 are handled by drawKindData and 3 by the card data below; the higher ones add
  // nothing, which makes plain transactions common.
  const kind = fake.whole(0, 6);
  const kindData = drawKindData(fake, kind);
  // Drawn for every kind, but it reaches the reply only when the kind is 3.
  const merchant: Merchant = {
    id: getTenDigitNumber(fake),
    categoryCode: fake.word(),
    name: fake.companyName(),
    city: fake.city(),
    country: fake.country(),
  };
  const cardData = kind === 3 ? drawCardData(fake, date, merchant) : {};
  // The overrides come last and the spread is shallow: an override for commonData or optionalData
  // replaces that whole block, not just the fields it names.
  return {
    commonData: {
      availableDate: date,
      bookingDate: date,
      originalDate: date,
      valueDate: date,
      createdDate: date,
      originalAmount: money(hundredths / 100, currencyCode),
      transactionCombinedKey: fake.uuid(),
      transactionText: fake.words(4),
      transactionAmount: money(value, getLocalCurrency()),
      transactionType: DEFAULT_PAYMENT_TYPE,
      isReconciled: fake.coin(),
      customizedText: fake.words(5),
    },
    optionalData: {
      advisText: fake.words(3),
      sendingAccount: drawAccount(fake),
      sendingAccountNumber: getTenDigitNumber(fake),
      receivingAccount: drawAccount(fake),
      receivingAccountNumber: getTenDigitNumber(fake),
      bankArchiveReference: getTenDigitNumber(fake),
      paymentReference: getTenDigitNumber(fake),
      endToEndReference: getTenDigitNumber(fake),
      instructionReference: getTenDigitNumber(fake),
      exchangeRate: amount(hundredths / 70),
      senderNameAndAddress1: fake.streetAddress(),
      senderNameAndAddress2: fake.streetName(),
      senderNameAndAddress3: fake.postalCode(),
      senderNameAndAddress4: fake.word(),
      senderNameAndAddress5: fake.word(),
      receiverNameAndAddress1: fake.word(),
      bonusValue: fake.whole(0, 100),
      currencyMarkUpReference: -fake.whole(0, 10),
      expressPaymentStatus: randomEnumValue(ExpressPaymentStatus),
    },
    signingInformation: {
      creator: drawSigner(fake),
      approver: drawSigner(fake),
      secondApprover: drawSigner(fake),
    },
    externalReferences,
    ...kindData,
    ...cardData,
    ...overrides,
  };
});
