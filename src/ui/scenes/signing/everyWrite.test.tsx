import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { useApi } from '~/api/provider/useApi';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { useAccountCreation } from '../accounts/create-account/useAccountCreation';
import { useBlockPaymentCard } from '../cards/details/useBlockPaymentCard';
import { useCardOrder } from '../cards/order/useCardOrder';
import { useReordering } from '../cards/reorder/useReordering';
import { useMoneyTransfer } from '../investment/deposit-withdrawal/useMoneyTransfer';
import { useEInvoiceApproval } from '../outbox/e-invoice-approval/useEInvoiceApproval';
import { useBulkApproval } from '../outbox/internal/useBulkApproval';
import { useAgreementApproval } from '../payment-agreements/internal/useAgreementApproval';
import { usePaymentDKGiro } from '../payments/danish-giro/usePaymentDKGiro';
import { useDomesticTransfer } from '../payments/domestic/useDomesticTransfer';
import { usePaymentSharedForeign } from '../payments/foreign/usePaymentSharedForeign';
import { useFuturePaymentChange } from '../payments/future-payments/useFuturePaymentChange';
import { usePaymentNOEFaktura } from '../payments/norwegian/usePaymentNOEFaktura';
import { usePaymentNOExternal } from '../payments/norwegian/usePaymentNOExternal';
import { usePaymentSEGiro } from '../payments/swedish-giro/usePaymentSEGiro';
import { useTransferLimitSaving } from '../payments/transfer-limit/useTransferLimitSaving';
import { useFundTradeApproval } from '../trading/funds/useFundTradeApproval';
import { useTradeApproval } from '../trading/panels/useTradeApproval';
import { SigningError } from './shared/signingErrors';
import { type Attempt, bundle, pressAgain, type Reply, type Write } from './testing/pressAgain';

jest.mock('~/base/helpers/sleep', () => ({ sleep: async () => {} }));

const form = {
  amount: 100,
  accountFrom: 'account',
  transferDate: '2026-12-24',
  account: { accountCombinedKey: 'account' },
  debitor: { accountCombinedKey: 'account' },
  fromAccount: { accountCombinedKey: 'account' },
  protectedAccount: { accountCombinedKey: 'account' },
  coverageAccounts: [],
  amountDeposit: 100,
  card: { documentBundleName: '' },
  cardTypeId: '1',
  custodyAccountCombinedKey: 'custody',
  cardCombinedKey: 'card',
  giroType: '71',
} as never;
const stack = { openPanelCover() {}, showReceipt() {}, navigateToPanel() {} };
const country = { openingTypes: [], canEditReceiver: true };
const receipt = { title: '', message: '' };
const createReceipt = () => ({ succeeded: [], rejected: [] });
const eInvoice = {
  item: {
    itemSource: 'E-faktura',
    eInvoiceItem: {
      eInvoiceId: '1',
      creditAccountNumber: '97102041171',
      amount: { amount: { decimalValue: 100 } },
    },
  },
  paymentDate: '2026-12-24',
} as never;

/** What the customer signs. Each row draws a screen's own hook, and gives what its button does. */
const signedWrites: readonly Write[] = [
  [
    'a transfer',
    'CREATE_MONEY_TRANSFER',
    () => {
      const { onSubmitHandler } = useDomesticTransfer(stack, country);
      return () => onSubmitHandler(form);
    },
  ],
  [
    'a Danish payment slip',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentDKGiro(stack);
      return () => onSubmitHandler(form);
    },
  ],
  [
    'a payment to a Swedish giro number',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentSEGiro(stack);
      return () => onSubmitHandler(form);
    },
  ],
  [
    'a Norwegian bill',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentNOExternal(stack);
      return () => onSubmitHandler(form);
    },
  ],
  [
    'an e-invoice',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentNOEFaktura(stack);
      return () => onSubmitHandler(form);
    },
  ],
  [
    'several e-invoices',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { approve } = useEInvoiceApproval({ payments: [eInvoice], describe: () => form });
      return () => approve(form);
    },
  ],
  [
    'a payment abroad',
    'CREATE_FOREIGN_TRANSFER',
    () => {
      const validateForeignTransferResponse = { foreignTransfer: {}, rules: {} } as never;
      const options = { ...stack, validateForeignTransferResponse };
      const { onSubmitHandler } = usePaymentSharedForeign(options);
      return () => onSubmitHandler(form);
    },
  ],
  [
    'the change of a payment to come',
    'EDIT_FUTURE_MONEY_TRANSFER',
    () => {
      const api = useApi();
      const { change } = useFuturePaymentChange(() => api.editFutureMoneyTransfer(form));
      return () => change(form);
    },
  ],
  [
    'another amount of a recurring transfer',
    'UPDATE_RECURRING_AGREEMENT',
    () => {
      const api = useApi();
      const { submit } = useAgreementApproval(() => api.updateRecurringTransfer(form), false);
      return () => submit(form);
    },
  ],
  [
    'an order of shares',
    'CREATE_TRADE_ORDER',
    () => {
      const api = useApi();
      const send = () => api.createTradeOrder(form);
      const { submitOrder } = useTradeApproval({ send, receipt });
      return () => submitOrder(form);
    },
  ],
  ['a card in place of a worn one', 'REORDER_CARD', () => useReordering('card').reorder],
];

/** Of what the bank has already: without a signature, it is as it was. */
const approvals: readonly Write[] = [
  [
    'payments from the outbox',
    'BULK_APPROVE_DRAFTS',
    () => {
      const api = useApi();
      const send = () => api.bulkApproveDrafts({ outboxItemList: [] });
      return useBulkApproval({ send, createReceipt }).approve;
    },
  ],
];

/** Carried out as soon as they are sent. */
const unsignedWrites: readonly Write[] = [
  [
    'an order of funds',
    'TRADE_FUNDS',
    () => {
      const { submitOrder } = useFundTradeApproval(1);
      return () => submitOrder(form);
    },
  ],
  [
    'a deposit',
    'CUSTODY_ACCOUNT_DEPOSIT',
    () => {
      const { submit } = useMoneyTransfer('deposit', form, () => {});
      return () => submit(form);
    },
  ],
  [
    'a new card',
    'ORDER_CARD',
    () => {
      const { submit } = useCardOrder();
      return () => submit(form);
    },
  ],
  [
    'a new account',
    'CREATE_ACCOUNT',
    () => {
      const holders = [{ id: 'holder' }] as never;
      const products = [{ productCode: 'product' }] as never;
      const { submit } = useAccountCreation(holders, products);
      return () => submit({ accountHolder: 'holder', productCode: 'product' });
    },
  ],
];

/** Sent twice, it does no harm. */
const settings: readonly Write[] = [
  [
    'a limit',
    'SET_TRANSACTION_LIMIT',
    () => {
      const { save } = useTransferLimitSaving();
      return () => save({ paymentLimit: '5000' });
    },
  ],
  [
    'the blocking of a card',
    'BLOCK_PAYMENT_CARD',
    () => {
      const block = useBlockPaymentCard();
      return () => block(form);
    },
  ],
];

const refusal: Reply = [400, { code: 'EB7' }];

const refusedByReceipt = [{ isSuccess: false, type: 'giro', executionResult: {} }];
const timeout = new VyxApiError('Timeout', GlobalErrorCode.TIMEOUT, undefined);

type Outcomes = Record<string, readonly [outcome: keyof typeof expected, attempt: Attempt]>;

/** How the sending can go, and what has become of it then. */
const answers: Outcomes = {
  'the bank refuses': ['refused', { answer: refusal }],
  'the customer may not': ['refused', { answer: [403, { code: 'EB00403' }] }],
  'it is no longer there': ['refused', { answer: [404] }],
  'somebody else was faster': ['refused', { answer: [409] }],
  'too much is asked at once': ['refused', { answer: [429] }],
  'the bank names its own failure': ['refused', { answer: [500, { code: 'EB0' }] }],
  'the bank fails without a word': ['unknown', { answer: [500] }],
  'the bank never answers': ['unknown', { answer: 'silence' }],
  'a gateway gives up': ['unknown', { answer: [502, '<html>'] }],
  'a page comes in place of an answer': ['unknown', { answer: [200, '<html>'] }],
};
const signings: Outcomes = {
  'the answer leaves open whether it is done': [
    'unknown',
    { answer: [200, { uri: '', status: 'UNKNOWN' }] },
  ],
  'the signature is refused a start': ['waiting', { bundle: refusal }],
  'the signature never starts': ['waiting', { bundle: 'silence' }],
  'the customer leaves': [
    'waiting',
    { sign: ({ reject }) => reject(new Error(NAVIGATE_BACK_ERROR_MESSAGE)) },
  ],
  'the signing service fails': ['waiting', { sign: ({ reject }) => reject(new SigningError()) }],
  'the code is never answered': [
    'unknown',
    {
      bundle: [200, { ...bundle, requiredAuthorizations: ['Otp', 'Sign'] }],
      sign: ({ reject }) => reject(timeout),
    },
  ],
  'the receipt never comes': ['unknown', { receipt: 'silence' }],
  'the receipt is refused': ['unknown', { receipt: refusal }],
  'the receipt is a page': ['unknown', { receipt: [200, '<html>'] }],
  'the receipt tells of a refusal': ['refused', { receipt: [200, { items: refusedByReceipt }] }],
};

/** A payment is made out before it is signed: refused then, it waits where it can be paid. */
const paymentsMadeOut: readonly string[] = [
  'CREATE_MONEY_TRANSFER',
  'CREATE_GIRO_PAYMENT',
  'CREATE_FOREIGN_TRANSFER',
];
const signedByOthers = [{ uri: '1', permissions: ['Delete'], status: 'WAITING_FOR_1ST_SIGNING' }];
const paymentSignings: Outcomes = {
  'the receipt tells of a refusal': ['waiting', { receipt: [200, { items: refusedByReceipt }] }],
  'somebody else has to sign': [
    'waiting',
    { answer: [200, { bundleOperationsToApprove: signedByOthers }] },
  ],
};

/** Who leaves the change of a payment to come knows that the payment is as it was. */
const changeSignings: Outcomes = {
  'the customer leaves': ['left', signings['the customer leaves']?.[1] as Attempt],
};

/** The customer presses twice at once, and then once more. */
const expected = {
  left: { said: [], isClosed: true, countSent: [1, 1] },
  refused: { said: ['refused'], isClosed: false, countSent: [1, 2] },
  waiting: { said: ['waiting'], isClosed: true, countSent: [1, 1] },
  unknown: { said: ['unknown'], isClosed: true, countSent: [1, 1] },
};

const compare = async (
  write: Write,
  outcomes: Outcomes,
  expectations: Record<keyof typeof expected, object> = expected,
) => {
  const found: Record<string, unknown> = {};
  const wanted: Record<string, unknown> = {};
  for (const [name, [outcome, attempt]] of Object.entries(outcomes)) {
    found[name] = await pressAgain(write, attempt);
    wanted[name] = expectations[outcome];
  }
  expect(found).toEqual(wanted);
};

test.each(signedWrites)(
  '%s: nothing is sent twice unawares, at whichever step it fails',
  (...write) =>
    compare(write, {
      ...answers,
      ...signings,
      ...(paymentsMadeOut.includes(write[1]) && paymentSignings),
      ...(write[1] === 'EDIT_FUTURE_MONEY_TRANSFER' && changeSignings),
    }),
);

test.each(approvals)('%s can be approved again, unless they may be by now', (...write) =>
  compare(
    write,
    { ...answers, ...signings },
    { ...expected, waiting: { ...expected.refused, said: expect.any(Array) } },
  ),
);

test.each(unsignedWrites)('%s: nothing is sent twice unawares', (...write) =>
  compare(write, answers),
);

test.each(settings)('%s can be sent again after every failure', async (...write) => {
  for (const [, attempt] of Object.values({ ...answers, ...signings })) {
    expect(await pressAgain(write, attempt)).toMatchObject({
      isClosed: false,
      countSent: [1, 2],
    });
  }
});

const halfSigned = { status: 'WAITING_FOR_2ND_SIGNING' };
test.each<[string, Attempt]>([
  [
    'needs no signature of the customer',
    { answer: [200, { bundleOperationsToApprove: signedByOthers }] },
  ],
  [
    'the customer has signed',
    { receipt: [200, { items: [{ isSuccess: true, type: 'giro', executionResult: halfSigned }] }] },
  ],
])('a setting that %s, but somebody else must sign, waits', async (_, attempt) => {
  for (const write of settings) {
    expect(await pressAgain(write, attempt)).toMatchObject({ said: ['waiting'] });
  }
});

const useNewAgreement = () => {
  const api = useApi();
  const { submit } = useAgreementApproval(() => api.createRecurringTransfer(form), true);
  return () => submit(form);
};

test('a new agreement that is refused after the signature waits, and is not ordered a second time', () =>
  compare(['a recurring transfer', 'CREATE_RECURRING_AGREEMENT', useNewAgreement], {
    ...answers,
    ...signings,
    'the receipt tells of a refusal': ['waiting', { receipt: [200, { items: refusedByReceipt }] }],
  }));
