import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { SigningOperationError, SigningOperationReceiptItemType as Type } from '~/api/types/enums';
import {
  type InternalTransferOutboxReceiptItem,
  type OutboxBundleReceiptItem,
  OutboxPaymentStatus,
  type PaymentsFileBundleReceiptItem,
  type ReceiptItem,
  type SigningExecutionResult,
} from '~/api/types/signing';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { BulkReceipt } from './BulkReceipt';

/** Every text that the receipt shows, from top to bottom. */
const readReceipt = (succeeded: readonly ReceiptItem[], rejected: readonly ReceiptItem[] = []) => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const { container } = render(
    <Provider store={store}>
      <BulkReceipt receipt={{ succeeded, rejected }} icon="moneyCheckmark" />
    </Provider>,
  );
  return [...container.querySelectorAll('[dir="auto"]')].map(({ textContent }) =>
    textContent?.replaceAll('\u00A0', ' ').trim(),
  );
};

const nativeAmount = {
  amount: { decimalValue: 1234.5, integerValue: 123450, noOfDecimals: 2 },
  currencyCode: CurrencyCode.DKK,
};
const amountText = '1.234,50 DKK';

const createOperation = (type: Type, executionResult: SigningExecutionResult): ReceiptItem => ({
  isSuccess: true,
  type,
  executionResult: {
    status: OutboxPaymentStatus.COMPLETED,
    from: { accountName: 'Budget' },
    nativeAmount,
    ...executionResult,
  },
});

const file = {
  paymentsFileKey: '1',
  status: 'completed',
  fileName: 'wages.xml',
  noOfPayments: 3,
  currencyTotals: [nativeAmount],
} as unknown as PaymentsFileBundleReceiptItem;
const fileTexts = [
  'Status',
  'Gennemført',
  'Filnavn',
  'wages.xml',
  'Antal betalinger',
  '3',
  'Samlet beløb',
  amountText,
];

const internalTransfer: InternalTransferOutboxReceiptItem = {
  type: 'internalTransferOutbox',
  leftText: 'Savings',
  rightText: '10 kr.',
  leftSubText: 'Transfer',
  rightSubText: '1 May',
};

const legacyPayment = {
  reason: 'No money',
  paymentDate: '2024-05-01',
  nativeAmount,
  moneyTransfer: {
    advisText: '',
    creditAccount: { accountNumber: '123456', clearingNumber: '99' },
  },
} as OutboxBundleReceiptItem;

test.each<[string, ReceiptItem, readonly string[]]>([
  [
    'a giro payment',
    createOperation(Type.GIRO, { giroNumber: '12345678', errorMessage: 'Unknown number' }),
    [amountText, 'Budget', 'Gennemført', '12345678', 'Unknown number'],
  ],
  [
    'a payment without a receiver',
    createOperation(Type.MONEYTRANSFER, { to: undefined }),
    [amountText, 'Budget', 'Gennemført', ''],
  ],
  [
    'a transfer',
    createOperation(Type.MONEYTRANSFER, { to: { accountNumber: '123456', clearingNumber: '99' } }),
    [amountText, 'Budget', 'Gennemført', '99 0000123456'],
  ],
  [
    'an agreement with a receiver known by name',
    createOperation(Type.AVTALEGIRO, { to: 'Power Ltd', errorType: '' }),
    ['Power Ltd', 'Budget', 'Gennemført', 'avtalegiro'],
  ],
  ['a file of payments', file, fileTexts],
  ['a signed file of payments', createOperation(Type.PAYMENTFILE, file), fileTexts],
  ['a transfer between own accounts', internalTransfer, ['Savings', '10 kr.', 'Transfer', '1 May']],
  [
    'a payment of the older kind',
    legacyPayment,
    ['99 0000123456', amountText, 'Overførsel', '01.05.2024', 'No money'],
  ],
  [
    'a slip without its numbers',
    { ...legacyPayment, moneyTransfer: undefined, giroPayment: {} },
    ['', amountText, 'Indbetalingskort', '01.05.2024', 'No money'],
  ],
  [
    'a payment of which nothing is told',
    { isSuccess: true, type: Type.GIRO, executionResult: {} },
    [],
  ],
  ['an operation without a row', createOperation(Type.TERMS, {}), []],
])('the receipt of %s', (_, item, expected) => {
  expect(readReceipt([item])).toEqual(['Gennemført', ...expected]);
});

test('refused operations come first and are counted', () => {
  const refused = { ...internalTransfer, leftText: 'Refused' };
  const texts = readReceipt([internalTransfer, internalTransfer], [refused]);
  expect(texts.slice(0, 3)).toEqual(['2 Gennemført', '1 Afvist', 'Refused']);
});

test('a refused agreement is not told as done, and has a reason in words', () => {
  const agreement = createOperation(Type.AVTALEGIRO, {
    to: 'Power Ltd',
    errorCode: VyxApiErrorCode.INCORRECT_OCR_REFERENCE_KSPS105E,
    errorType: SigningOperationError.SYSTEM_ERROR,
  });
  const texts = readReceipt(
    [internalTransfer],
    [{ ...agreement, isSuccess: false } as ReceiptItem],
  );
  expect(texts).toContain('Payment identification is incorrect.');
  expect(texts).not.toContain('Gennemført');
});

test.each<[string, ReceiptItem, string]>([
  ['transfer', createOperation(Type.MONEYTRANSFER, { reason: 'No money' }), 'No money'],
  ['giro payment', createOperation(Type.GIRO, { error: 'No money' }), 'No money'],
  ['file', createOperation(Type.PAYMENTFILE, { errorMessage: 'Too late' }), 'Too late'],
  ['file without a word', createOperation(Type.PAYMENTFILE, { fileName: 'a.xml' }), 'Afvist'],
  ['older payment without a word', { ...legacyPayment, reason: '' }, 'Afvist'],
])('of two operations, the receipt tells that the %s is refused, and why', (_, item, reason) => {
  const texts = readReceipt([internalTransfer], [{ ...item, isSuccess: false } as ReceiptItem]);
  // Below what is said of both.
  expect(texts.slice(2)).toContain(reason);
  expect(texts.slice(2)).not.toContain('Gennemført');
});

test('what somebody else still has to sign is not told as done', () => {
  const halfSigned = {
    ...legacyPayment,
    reason: '',
    status: OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING,
  };
  const waiting = 'Afventer anden signering';
  expect(readReceipt([halfSigned])).toEqual([
    waiting,
    '99 0000123456',
    amountText,
    waiting,
    '01.05.2024',
  ]);
  expect(readReceipt([halfSigned, internalTransfer]).slice(0, 2)).toEqual([
    '1 Gennemført',
    `1 ${waiting}`,
  ]);
});

test('what the bank knows nothing of is told as possibly made, not as refused', () => {
  const status = OutboxPaymentStatus.NO_ANSWER_EXT;
  const inDoubt = { ...createOperation(Type.GIRO, { status }), isSuccess: false } as ReceiptItem;
  const refused = { ...internalTransfer, leftText: 'Refused' };
  const texts = readReceipt([internalTransfer], [inDoubt, refused]);
  const possiblyMade = 'Muligvis gennemført. Kontakt banken';
  expect(texts.slice(0, 3)).toEqual(['1 Gennemført', `1 ${possiblyMade}`, '1 Afvist']);
  expect(texts).toContain(possiblyMade);
});

test('when all operations are refused, they are not counted', () => {
  readReceipt([], [internalTransfer, internalTransfer]);
  expect(screen.getByRole('heading', { name: 'Afvist' })).toBeTruthy();
  expect(screen.queryByText('2 Afvist')).toBeNull();
});
