/*
 * Derives the details of a transaction that is already in a list, so that both views tell the same
 * story. The transaction's text chooses a function that draws the facts fitting that way of
 * paying; the transaction itself becomes the common data. Those functions reuse its amount, text
 * or date where the details must match the list, and draw the rest from the caller's fake
 * instance.
 */
import type { NamedBankAccountNumber } from '~/api/types/accounts';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { ExpressPaymentStatus, GiroTypeDK } from '~/api/types/enums';
import { ForeignTransferCostType } from '~/api/types/foreignTransfers';
import type { TarnTransaction, TransactionDetail } from '~/api/types/transactions';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import type { FakeData } from '~/mocks/stubs/kit/FakeData';

/**
 * The common data is left out because transactionDetailsOf fills it from the transaction, the same
 * way for every kind of payment.
 */
type DrawFacts = (
  fake: FakeData,
  transaction: TarnTransaction,
) => Omit<TransactionDetail, 'commonData'>;

/** Without its trade, which would have to go with what is paid for. */
const drawCompany = (fake: FakeData) => `${fake.companyName().split(' ')[0]} ApS`;

const drawAccount = (fake: FakeData): NamedBankAccountNumber => ({
  clearingNumber: String(fake.whole(1000, 9999)),
  accountNumber: String(fake.whole(1_000_000_000, 9_999_999_999)),
  accountName: drawCompany(fake),
});

const drawTown = (fake: FakeData) => `${fake.postalCode()} ${fake.city()}`;

/**
 * The order matters: the empty product type, the drawn terminal and the empty merchant fields are
 * defaults that the transaction's card details may replace, while what follows each spread
 * replaces the card details. Missing card details spread to nothing, so the defaults then remain.
 */
const payByCard: DrawFacts = (fake, { originalDate, cardDetails }) => ({
  cardData: {
    cardProductType: '',
    terminalId: fake.digits(8),
    ...cardDetails,
    cardNumber: `XXXX XXXX XXXX ${fake.digits(4)}`,
    cardTransactionTime: originalDate,
    merchant: {
      id: '',
      categoryCode: '',
      ...cardDetails?.merchant,
      name: drawCompany(fake),
      city: fake.city(),
      country: 'Danmark',
    },
  },
});

const receiveTransfer: DrawFacts = (fake, { transactionText }) => {
  // Drawn before the reply is built because its name is needed twice: the first sender line must
  // name the owner of the sending account.
  const sendingAccount = drawAccount(fake);
  return {
    optionalData: {
      advisText: transactionText,
      senderNameAndAddress1: sendingAccount.accountName,
      senderNameAndAddress2: fake.streetAddress(),
      senderNameAndAddress3: drawTown(fake),
      sendingAccount,
      bankArchiveReference: fake.digits(10),
    },
  };
};

const sendTransfer: DrawFacts = (fake, { transactionText }) => ({
  optionalData: {
    advisText: transactionText,
    receivingAccount: drawAccount(fake),
    expressPaymentStatus: ExpressPaymentStatus.COMPLETED,
    bankArchiveReference: fake.digits(10),
  },
});

/**
 * The bill's text repeats the text in the list, and the creditor is drawn anew in every call.
 */
const payBill: DrawFacts = (fake, { transactionText }) => ({
  pbsData: {
    agreementNumber: fake.digits(9),
    detailedText: transactionText,
    creditorName: drawCompany(fake),
  },
  externalReferences: { eFaktura: fake.digits(12) },
});

const payGiro: DrawFacts = (fake) => ({
  giroData: {
    giroNumber: String(fake.whole(10_000_000, 99_999_999)),
    giroType: GiroTypeDK.type71,
    ocr: fake.digits(15),
  },
  optionalData: { receiverNameAndAddress1: drawCompany(fake) },
});

const KRONER_PER_EURO = 7.46;

/**
 * The amount in the list is what was settled in kroner, so the euros are worked out backwards from
 * it and not drawn.
 */
const receiveFromAbroad: DrawFacts = (fake, { transactionAmount }) => {
  // 1000 kroner divided by 7.46 give 134.048 euros, which toFixed turns into 134.05; Number is
  // needed because toFixed returns text.
  const euros = transactionAmount.amount.decimalValue / KRONER_PER_EURO;
  return {
    foreignTransferData: {
      ibanAccountNumber: `DE${fake.digits(20)}`,
      bic: fake.bic(),
      address: [drawCompany(fake), 'Hafenstraße 12', '24103 Kiel'],
      bankAddress: ['Kieler Hafenbank', 'Am Markt 3', '24103 Kiel'],
      costType: ForeignTransferCostType.SHARED,
      settledAmount: transactionAmount,
      originallyOrderedAmount: money(Number(euros.toFixed(2)), CurrencyCode.EUR),
      exchangeRateExternal: amount(KRONER_PER_EURO),
    },
  };
};

/** How each thing is paid; the rest, by card. */
const drawFactsByText: Readonly<Record<string, DrawFacts>> = {
  Løn: receiveTransfer,
  Feriepenge: receiveFromAbroad,
  Husleje: sendTransfer,
  Dagligvarer: payByCard,
  'Telefon og internet': payBill,
  'El og varme': payBill,
  Kontingent: payGiro,
};

/** The details of a transaction in an account's list. */
export const transactionDetailsOf = (
  transaction: TarnTransaction,
  fake: FakeData,
): TransactionDetail => {
  // A transaction may lack its customized text; the details then get an empty one.
  const { cardDetails, transactionText, customizedText = '', originalDate } = transaction;
  // The text decides first, so a known text wins even if the transaction has card details. An
  // unknown text counts as a card payment only when there are card details; otherwise nothing is
  // drawn.
  const drawFacts = drawFactsByText[transactionText] ?? (cardDetails && payByCard);
  // With no function chosen, the spread adds nothing and the details consist of the common data
  // alone. The transaction is copied, not changed.
  return {
    commonData: { ...transaction, customizedText, createdDate: originalDate },
    ...drawFacts?.(fake, transaction),
  };
};
