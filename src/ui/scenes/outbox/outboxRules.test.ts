import { Country } from '~/api/types/Country';
import type { DateString } from '~/api/types/dates';
import { OcrCodeValues } from '~/api/types/giro';
import { Locale } from '~/api/types/Locale';
import type { PaymentItem, PaymentItemDetails } from '~/api/types/paymentItems';
import { SegmentType } from '~/api/types/SegmentType';
import { toDateTimeString } from '~/base/helpers/dates';
import { i18n } from '~/content/formatting/i18n';
import { OutboxPaymentMockDK } from '~/mocks/sceneRenderings/OutboxPaymentMock';
import { PaymentAgreementListSceneMockDK } from '~/mocks/sceneRenderings/PaymentAgreementListSceneMock';
import { money } from '~/mocks/stubs/kit/amounts';
import type { StatusLabels } from '~/ui/scenes/payment-agreements/shared/paymentAgreementStatusLabels';
import { getPaymentDay } from './e-invoice-approval/getPaymentDay';
import { isPayableTo } from './internal/swedishEInvoiceRules';
import { toInstantReceipt } from './internal/toInstantReceipt';
import { createDetailRows } from './item-details/createDetailRows';
import { describeDetails } from './item-details/describeDetails';
import { describePaymentItem, type PaymentItemLabels } from './shared/describePaymentItem';
import { getPaymentItemPermissions } from './shared/paymentItemPermissions';

const today = '2026-05-14';
const days = { today, firstBankDay: '2026-05-18' } as const;

test.each<[Country, DateString, DateString]>([
  [Country.NO, '2026-05-01', today],
  [Country.NO, today, today],
  [Country.NO, '2026-05-16', '2026-05-18'],
  [Country.SE, today, '2026-05-18'],
  [Country.SE, '2026-05-18', '2026-05-18'],
  [Country.SE, '2026-06-01', '2026-06-01'],
])('in %s, an e-invoice due on %s is paid on %s', (country, dueDate, day) => {
  expect(getPaymentDay(dueDate, country, days)).toBe(day);
  // Banks also write a day as their own midnight.
  const firstBankDay = `${days.firstBankDay}T00:00:00+02:00`;
  expect(getPaymentDay(`${dueDate}T00:00:00+02:00`, country, { today, firstBankDay })).toBe(day);
});

const { OCR_MANDATORY, EITHER_OCR_OR_MESSAGE_REQUIRED, OCR_NOT_ALLOWED_MESSAGE_OPTIONAL } =
  OcrCodeValues;

test.each([
  [OCR_MANDATORY, { ocr: '1' }, true],
  [OCR_MANDATORY, { ocr: '', advisText: 'text' }, false],
  [EITHER_OCR_OR_MESSAGE_REQUIRED, { advisText: 'text' }, true],
  [EITHER_OCR_OR_MESSAGE_REQUIRED, {}, false],
  [OCR_NOT_ALLOWED_MESSAGE_OPTIONAL, {}, true],
  [OCR_NOT_ALLOWED_MESSAGE_OPTIONAL, { ocr: '1' }, false],
  [undefined, { ocr: '1', advisText: 'text' }, false],
])('a receiver with the rule %s takes %j: %s', (ocrCode, slip, isPayable) => {
  const eInvoice = { giroData: { giroNumber: '1', ...slip } };
  expect(isPayableTo({ success: true, result: { ocrCode } }, eInvoice)).toBe(isPayable);
  expect(isPayableTo({ success: false, result: { ocrCode } }, eInvoice)).toBe(false);
});

const account = { accountNumber: '41702350', clearingNumber: '6690' };
const giro = { debitAccount: account, giroNumber: '87654321' };
const inDays = (count: number) => toDateTimeString(Date.now() + count * 86_400_000);

const createPayment = (fields: object) =>
  ({
    id: '1',
    itemSource: 'Outbox',
    outboxItem: {
      outboxStatus: 'WAITING_FOR_SIGNING',
      dueDate: inDays(1),
      originalAmount: money(250, 'DKK'),
      permissions: ['Approve'],
      accountToAccount: {
        debitAccount: account,
        creditAccount: { accountNumber: '58300126', clearingNumber: '9710' },
        transactionNoteSender: 'Wages',
      },
      ...fields,
    },
  }) as unknown as PaymentItem;

const labels = OutboxPaymentMockDK.contextModel as PaymentItemLabels;
const describeFor = (item: PaymentItem, segment?: SegmentType) =>
  describePaymentItem(item, {
    i18n: i18n(Country.DK, Locale.DA_DK),
    labels,
    agreementLabels: PaymentAgreementListSceneMockDK.contextModel as StatusLabels,
    segment,
  });

test('a company knows its transfers by their notes, a person by their receivers', () => {
  const transfer = createPayment({});
  expect(describeFor(transfer)).toMatchObject({
    title: '6690 0041702350',
    subtitle: '9710 0058300126',
    amount: '250,00 DKK',
    paymentTypeLabel: 'Overførsel',
    status: 'Afventer signering',
    highlightStatus: false,
  });
  expect(describeFor(transfer, SegmentType.BUSINESS).subtitle).toBe('Wages');
});

test('an account abroad is not written like one of our own', () => {
  const receiver = { accountNumber: 'DE12 2100 0000', clearingNumber: '' };
  const accountToAccount = { debitAccount: account, creditAccount: receiver };
  expect(describeFor(createPayment({ outboxType: 'oufp', accountToAccount }))).toMatchObject({
    subtitle: 'DE12 2100 0000',
    paymentTypeLabel: 'Udenlandsk overførsel',
  });
});

test('a transfer of which the bank tells little is listed all the same', () => {
  const accountToAccount = { debitAccount: account, creditAccount: null };
  expect(describeFor(createPayment({ outboxStatus: null, accountToAccount }))).toMatchObject({
    title: '6690 0041702350',
    subtitle: '',
    status: '',
  });
});

test.each([
  [{}, '9710 0058300126'],
  [
    { accountToAccount: undefined, giroPayment: { ...giro, creditorName: 'Power Ltd' } },
    'Power Ltd',
  ],
  [{ accountToAccount: undefined, giroPayment: giro }, '87654321'],
])('the receipt of a payment with %j names who gets the money: %s', (fields, leftText) => {
  const [item] = toInstantReceipt([
    describeFor(createPayment(fields), SegmentType.BUSINESS),
  ]).succeeded;
  expect(item).toMatchObject({ leftText });
});

test.each(['bsAgreement', 'avtaleGiro', 'autoGiro'])(
  'who approves "%s" sees whose it is',
  (kind) => {
    const paymentAgreementItem = { [kind]: { debitor: account, creditor: { name: 'Power Ltd' } } };
    const item = { itemSource: 'PaymentAgreement', paymentAgreementItem } as unknown as PaymentItem;
    expect(describeFor(item)).toMatchObject({ title: '6690 0041702350', subtitle: 'Power Ltd' });
  },
);

test.each([
  [Country.DK, '71'],
  [Country.NO, undefined],
  [Country.SE, 'BANKGIRO'],
])('in %s, a slip without a number has no receiver', (country, giroType) => {
  const details = {
    itemSource: 'Outbox',
    item: { type: 'GiroPayment', giroPayment: { giroData: { giroType, ocr: '42' } } },
  } as unknown as PaymentItemDetails;
  expect(describeDetails(details, i18n(country, Locale.DA_DK)).receiver).toBe('');
});

test('what the bank leaves empty of a payment has a row all the same, unless it is why it was refused', () => {
  const moneyTransfer = {
    creditAccount: { accountNumber: '58300126' },
    rejectedReason: '',
    transactionNoteSender: 'Wages',
  };
  const rows = createDetailRows({
    item: createPayment({}),
    details: { item: { type: 'MoneyTransfer', moneyTransfer } } as unknown as PaymentItemDetails,
    i18n: i18n(Country.DK, Locale.DA_DK),
    labels: { reasonForRejection: 'Reason', receiver: 'To', ownText: 'Text' } as never,
  });
  expect(rows).toEqual([
    { term: 'To', detail: '' },
    { term: 'Text', detail: 'Wages' },
  ]);
});

test.each([
  [{ dueDate: inDays(-1) }, true],
  [{ dueDate: inDays(0) }, false],
  [{ outboxStatus: 'EXPIRED' }, true],
])('a payment with %j stands out: %s', (fields, highlightStatus) => {
  expect(describeFor(createPayment(fields))).toMatchObject({ highlightStatus });
});

const none = { canView: false, canApprove: false, canEdit: false, canDelete: false };

test.each<[string, string, string[], Partial<typeof none>]>([
  ['Outbox', 'outboxItem', ['Approve'], { canView: true, canApprove: true }],
  ['E-faktura', 'eInvoiceItem', ['Pay', 'Reject'], { canEdit: true, canDelete: true }],
  ['RejectedPayment', 'rejectedPaymentItem', ['ReInstruct'], { canView: true, canEdit: true }],
  ['PaymentsFile', 'paymentsFile', ['View', 'Edit'], { canView: true }],
  ['PaymentAgreement', 'paymentAgreementItem', ['Approve'], {}],
  ['RequestForTransfer', 'requestForTransferItem', ['Approve', 'Edit'], { canView: true }],
])(
  'of an item of %s the customer may do what the bank says',
  (itemSource, field, permissions, can) => {
    const item = { id: '1', itemSource, [field]: { permissions } } as unknown as PaymentItem;
    expect(getPaymentItemPermissions(item)).toEqual({ ...none, ...can });
  },
);
