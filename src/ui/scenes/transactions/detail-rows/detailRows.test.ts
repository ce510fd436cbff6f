import { Country } from '~/api/types/Country';
import type { FuturePaymentDetails } from '~/api/types/futurePayments';
import { Locale } from '~/api/types/Locale';
import type { TransactionDetail } from '~/api/types/transactions';
import { withoutNulls } from '~/base/helpers/values';
import { i18n } from '~/content/formatting/i18n';
import type { DetailLabels } from './detailFormats';
import { prepareActivityDetails } from './prepareActivityDetails';
import { prepareFutureActivityDetails } from './prepareFutureActivityDetails';

/** Each label is its key. */
const labels = new Proxy({} as DetailLabels, {
  get: (_target, key: string) =>
    key === 'futureDetailsPaymentCodes' ? [{ key: 'abc', label: 'Rent' }] : key,
});
const danish = i18n(Country.DK, Locale.DA_DK);

const money = (decimalValue: number, currencyCode = 'DKK') => ({
  amount: { decimalValue, integerValue: decimalValue * 100, noOfDecimals: 2 },
  currencyCode,
});
const account = { accountNumber: '1234567890', clearingNumber: '6690', accountName: 'Løn' };

const createTransaction = (fields: object, common: object = {}) =>
  ({
    commonData: {
      transactionAmount: money(-100),
      originalAmount: money(-100),
      createdDate: '2024-03-01',
      bookingDate: '2024-03-02',
      valueDate: '2024-03-03',
      availableDate: '2024-03-04',
      ...common,
    },
    ...fields,
  }) as TransactionDetail;

const toRecord = (rows: readonly { term: string; detail: unknown }[]) =>
  Object.fromEntries(rows.map(({ term, detail }) => [term, detail]));

const dates = ['createdDateText', 'bookingDateText', 'valueDateText', 'availableDateText'];

test.each<[string, TransactionDetail, string[]]>([
  ['a plain payment', createTransaction({}), dates],
  [
    'a payment without what the bank does not know',
    createTransaction({ optionalData: undefined }),
    dates,
  ],
  ['a payment without value date', createTransaction({}, { valueDate: undefined }), dates],
  [
    'giro before account',
    createTransaction({
      giroData: { giroNumber: '123' },
      optionalData: { receivingAccount: account },
    }),
    ['giroNumber', ...dates],
  ],
  [
    'an account without clearing number',
    createTransaction({ optionalData: { receivingAccount: { accountNumber: '1' } } }),
    dates,
  ],
  [
    'an incoming amount of zero',
    createTransaction(
      { optionalData: { advisText: 'Hi', bonusValue: 0 } },
      { transactionAmount: money(0) },
    ),
    ['advisTextIncomming', ...dates],
  ],
  [
    'an approver without number',
    createTransaction({ signingInformation: { approver: { name: 'Bo' } } }),
    dates,
  ],
])('booked: %s', (_name, details, terms) => {
  expect(prepareActivityDetails(details, labels, danish).map(({ term }) => term)).toEqual(terms);
});

test('a foreign transfer shows an amount ordered in the original currency once', () => {
  const build = (ordered: ReturnType<typeof money>) =>
    toRecord(
      prepareActivityDetails(
        createTransaction(
          { foreignTransferData: { originallyOrderedAmount: ordered } },
          { originalAmount: money(100, 'EUR') },
        ),
        labels,
        danish,
      ),
    );
  expect(build(money(-100, 'EUR'))).not.toHaveProperty('originalAmountText');
  expect(build(money(-100, 'USD'))).toMatchObject({
    originalAmountText: '100,00 EUR',
    foreignTransferOriginallyOrderedAmount: '-100,00 USD',
  });
});

const transfer = {
  accountAmount: money(-50),
  originalAmount: money(-50),
  transferDate: '2024-03-01',
  createdDate: '2024-02-01',
  debitorAccount: account,
  signingInformation: {},
};

test('a transfer to come tells its long text once', () => {
  const build = (note?: string) =>
    toRecord(
      prepareFutureActivityDetails(
        {
          paymentType: 'SCHEDULED_PAYMENT',
          scheduledPaymentDetails: {
            type: 'MoneyTransfer',
            moneyTransfer: { ...transfer, longAdvisText: 'Long', transactionNoteReceiver: note },
          },
        } as FuturePaymentDetails,
        labels,
        danish,
      ),
    );
  expect(build()).toMatchObject({ futureDetailsMessageToReceiver: 'Long' });
  expect(build()).not.toHaveProperty('futureDetailsLongAdvisText');
  expect(build('Note')).toMatchObject({
    futureDetailsMessageToReceiver: 'Note',
    futureDetailsLongAdvisText: 'Long',
  });
});

test.each([
  ['of a kind not known', { paymentType: 'UNKNOWN ' }, {}],
  [
    'announced from abroad',
    {
      paymentType: 'SCHEDULED_PAYMENT',
      scheduledPaymentDetails: {
        type: 'ForeignTransfer',
        foreignTransfer: {
          accountAmount: money(10),
          originalAmount: money(2, 'EUR'),
          signingInformation: {},
          senderNameAndAddress2: 'Only the second line',
          paymentCode: 'ABC',
        },
      },
    },
    {
      futureDetailsOriginalAmount: '2,00 EUR',
      futureDetailsPreliminaryAmount: '10,00 DKK',
      futureDetailsPaymentCode: 'Rent',
    },
  ],
  [
    'to abroad, whose payer the bank leaves empty',
    {
      paymentType: 'SCHEDULED_PAYMENT',
      scheduledPaymentDetails: {
        type: 'ForeignTransfer',
        foreignTransfer: { debitorAccount: null, recipient: { name: 'Bo', countryCode: 'DE' } },
      },
    },
    { futureDetailsRecipient: ['Bo'], futureDetailsCreditorCountryCode: 'DE' },
  ],
  ...[
    ['MoneyTransfer', 'moneyTransfer'],
    ['AvtaleGiro', 'avtaleGiroPayment'],
    ['PreNotification', 'preNotification'],
    ['ScheduledPayment', 'scheduledPayment'],
    ['ForeignTransfer', 'foreignTransfer'],
  ].map(([type = '', name = '']): [string, object, object] => [
    `of the kind ${type}, of which the bank tells only the day`,
    {
      paymentType: 'SCHEDULED_PAYMENT',
      scheduledPaymentDetails: {
        type,
        [name]: { paymentDate: '2024-03-01', transferDate: '2024-03-01' },
      },
    },
    { futureDetailsPaymentDate: '01.03.2024' },
  ]),
  [
    'that is repeated, of which the bank tells only the message',
    { paymentType: 'REGULAR_PAYMENT', recurringPayment: { messageToReceiver: 'Rent' } },
    { futureDetailsMessageToReceiver: 'Rent' },
  ],
  [
    'that is collected, of which the bank tells only by whom',
    { paymentType: 'BS_AGREEMENT', bsAgreement: { pbsCreditorName: 'Power' } },
    { futureDetailsPbsCreditorName: 'Power' },
  ],
])('a payment to come %s', (_name, details, rows) => {
  const answer = withoutNulls(details) as FuturePaymentDetails;
  expect(toRecord(prepareFutureActivityDetails(answer, labels, danish))).toEqual(rows);
});
