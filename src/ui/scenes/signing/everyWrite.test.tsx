import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { useApi } from '~/api/provider/useApi';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { useAccountCreation } from '../accounts/create-account/useAccountCreation';
import { useAgreementSaving } from '../accounts/overdraft/agreement/useAgreementSaving';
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
import { useDeleteOrder } from '../trading/shared/orders/useDeleteOrder';
import { ClosedPageError, SigningError } from './shared/signingErrors';
import {
  type Attempt,
  bundle,
  pressAgain,
  type Reply,
  type Way,
  type Write,
} from './testing/pressAgain';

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

/**
 * Each row draws a screen's own hook, and gives what its button does. Then: where the customer is once they
 * have read why the bank refuses it, where if it doesn't even take it, and where if they leave the signature.
 */
type Row = readonly [...write: Write, after: { refusal: Way; notTaken?: Way; leaving?: Way }];

/** Made out before they are signed: without a signature, they wait in the outbox. */
const payments: readonly Row[] = [
  [
    'a transfer',
    'CREATE_MONEY_TRANSFER',
    () => {
      const { onSubmitHandler } = useDomesticTransfer(stack, country);
      return () => onSubmitHandler(form);
    },
    { refusal: 'here' },
  ],
  [
    'a Danish payment slip',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentDKGiro(stack);
      return () => onSubmitHandler({ ...(form as object), debitor: '1' } as never);
    },
    { refusal: 'here' },
  ],
  [
    'a payment to a Swedish giro number',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentSEGiro(stack);
      return () => onSubmitHandler(form);
    },
    { refusal: 'here' },
  ],
  [
    'a Norwegian bill',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentNOExternal(stack);
      return () => onSubmitHandler(form);
    },
    { refusal: 'here' },
  ],
  [
    'an e-invoice',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { onSubmitHandler } = usePaymentNOEFaktura(stack);
      return () => onSubmitHandler(form);
    },
    { refusal: 'here' },
  ],
  [
    'several e-invoices',
    'CREATE_GIRO_PAYMENT',
    () => {
      const { approve } = useEInvoiceApproval({ payments: [eInvoice], describe: () => form });
      return () => approve(form);
    },
    { refusal: 'back' },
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
    { refusal: 'here' },
  ],
  [
    'a recurring transfer',
    'CREATE_RECURRING_AGREEMENT',
    () => {
      const api = useApi();
      const send = () => api.createRecurringTransfer(form);
      const { submit } = useAgreementApproval({ kind: 'payment', send });
      return () => submit(form);
    },
    { refusal: 'back' },
  ],
];

/** Nothing comes of them without a signature. */
const signedOrders: readonly Row[] = [
  [
    'the change of a payment to come',
    'EDIT_FUTURE_MONEY_TRANSFER',
    () => {
      const api = useApi();
      const { change } = useFuturePaymentChange(() => api.editFutureMoneyTransfer(form));
      return () => change(form);
    },
    { refusal: 'back', leaving: 'back' },
  ],
  [
    'another amount of a recurring transfer',
    'UPDATE_RECURRING_AGREEMENT',
    () => {
      const api = useApi();
      const send = () => api.updateRecurringTransfer(form);
      const { submit } = useAgreementApproval({ send, staysUnsigned: false });
      return () => submit(form);
    },
    { refusal: 'back', leaving: 'back' },
  ],
  [
    'an agreement with a creditor',
    'CREATE_BS_AGREEMENT',
    () => {
      const api = useApi();
      const { submit } = useAgreementApproval({ send: () => api.createBsAgreement(form) });
      return () => submit(form);
    },
    { refusal: 'back', leaving: 'here' },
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
    { refusal: 'back', leaving: 'here' },
  ],
  [
    'a card in place of a worn one',
    'REORDER_CARD',
    () => useReordering('card').reorder,
    { refusal: 'back', leaving: 'here' },
  ],
  [
    'the approval of payments from the outbox',
    'BULK_APPROVE_DRAFTS',
    () => {
      const api = useApi();
      const send = () => api.bulkApproveDrafts({ outboxItemList: [] });
      return useBulkApproval({ send, createReceipt }).approve;
    },
    { refusal: 'back', leaving: 'back' },
  ],
];

/** Carried out as soon as they are sent. */
const unsignedOrders: readonly Row[] = [
  [
    'an order of funds',
    'TRADE_FUNDS',
    () => {
      const { submitOrder } = useFundTradeApproval(1);
      return () => submitOrder(form);
    },
    { refusal: 'back' },
  ],
  [
    'a deposit',
    'CUSTODY_ACCOUNT_DEPOSIT',
    () => {
      const { submit } = useMoneyTransfer('deposit', form, () => {});
      return () => submit(form);
    },
    { refusal: 'here' },
  ],
  [
    'a new card',
    'ORDER_CARD',
    () => {
      const { submit } = useCardOrder();
      return () => submit(form);
    },
    { refusal: 'back' },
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
    { refusal: 'back' },
  ],
];

/** Sent twice, it does no harm. */
const settings: readonly Row[] = [
  [
    'an agreement against overdrafts',
    'CREATE_AVOID_OVERDRAFT_AGREEMENT',
    () => {
      const { save } = useAgreementSaving();
      return () => save(form);
    },
    { refusal: 'back', leaving: 'here' },
  ],
  [
    'a limit',
    'SET_TRANSACTION_LIMIT',
    () => {
      const { save } = useTransferLimitSaving();
      return () => save({ paymentLimit: '5000' });
    },
    { refusal: 'here', leaving: 'here' },
  ],
  [
    'the blocking of a card',
    'BLOCK_PAYMENT_CARD',
    () => {
      const block = useBlockPaymentCard();
      return () => block(form);
    },
    { refusal: 'back', notTaken: 'here', leaving: 'back' },
  ],
  [
    'the end of an order',
    'DELETE_SECURITY_ORDER',
    () => {
      const deleteOrder = useDeleteOrder();
      return () => deleteOrder('order');
    },
    { refusal: 'home', leaving: 'here' },
  ],
];

const refusal: Reply = [400, { code: 'EB7' }];

const refusedByReceipt = [{ isSuccess: false, type: 'giro', executionResult: {} }];
const timeout = new VyxApiError('Timeout', GlobalErrorCode.TIMEOUT, undefined);

const signed: Reply = [200, { authorizationStatus: 'COMPLETED' }];
const closePage: Attempt['sign'] = ({ reject }) =>
  reject(new ClosedPageError(NAVIGATE_BACK_ERROR_MESSAGE));
const closeBrowser: Attempt['sign'] = ({ reject }) => reject(new ClosedPageError());

type Outcome = 'done' | 'refused' | 'left' | 'waiting' | 'unknown';
type Outcomes = Record<string, readonly [outcome: Outcome, attempt: Attempt]>;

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
  'the signature is refused a start': ['refused', { bundle: refusal }],
  'the signature never starts': ['refused', { bundle: 'silence' }],
  'the signing screen can’t be fetched': ['refused', { isCutOff: true }],
  'the customer leaves': [
    'left',
    { sign: ({ reject }) => reject(new Error(NAVIGATE_BACK_ERROR_MESSAGE)) },
  ],
  'the customer closes the page': ['left', { sign: closePage }],
  'the customer closes the browser': ['refused', { sign: closeBrowser }],
  'the customer signs, then closes the page': ['done', { sign: closePage, status: signed }],
  'the customer signs, then closes the browser': ['done', { sign: closeBrowser, status: signed }],
  'the customer closes the page, and the bank is silent': [
    'unknown',
    { sign: closePage, status: 'silence' },
  ],
  'what was signed on a closed page is refused': [
    'refused',
    { sign: closePage, status: signed, receipt: [200, { items: refusedByReceipt }] },
  ],
  'the signing service fails': ['refused', { sign: ({ reject }) => reject(new SigningError()) }],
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

const signedByOthers = [{ uri: '1', permissions: ['Delete'], status: 'WAITING_FOR_1ST_SIGNING' }];
const askOthers: Attempt = { answer: [200, { bundleOperationsToApprove: signedByOthers }] };

/** The customer presses twice at once, then OK, and then once more. */
const compare = async (
  [name, endpoint, useWrite, after]: Row,
  outcomes: Outcomes,
  instead: Partial<Record<Outcome, Outcome>> = {},
) => {
  const expected = {
    done: { ...(await pressAgain([name, endpoint, useWrite], {})), said: [] },
    refused: { said: ['refused'], leadsTo: after.refusal, countSent: [1, 2] },
    left: { said: [], leadsTo: after.leaving, countSent: [1, 2] },
    waiting: { said: ['waiting'], leadsTo: 'back', countSent: [1, 1] },
    unknown: { said: ['unknown'], leadsTo: 'back', countSent: [1, 1] },
  };
  const found: Record<string, unknown> = {};
  const wanted: Record<string, unknown> = {};
  for (const [step, [outcome, attempt]] of Object.entries(outcomes)) {
    found[step] = await pressAgain([name, endpoint, useWrite], attempt);
    wanted[step] = expected[instead[outcome] ?? outcome];
  }
  expect(found).toEqual(wanted);
};

test.each(payments)(
  '%s: nothing is paid twice unawares, at whichever step it fails',
  async (...row) => {
    await compare(row, answers);
    const others: Outcomes = { 'somebody else has to sign': ['waiting', askOthers] };
    await compare(row, { ...signings, ...others }, { refused: 'waiting', left: 'waiting' });
  },
);

test.each(signedOrders)(
  '%s: nothing is sent twice unawares, at whichever step it fails',
  (...row) => compare(row, { ...answers, ...signings }),
);

test.each(unsignedOrders)('%s: nothing is sent twice unawares', (...row) => compare(row, answers));

test.each(settings)('%s can be sent again after every failure', async (...row) => {
  const [name, endpoint, useWrite, after] = row;
  const ofSending = { ...after, refusal: after.notTaken ?? after.refusal };
  await compare([name, endpoint, useWrite, ofSending], answers, { unknown: 'refused' });
  await compare(row, signings, { unknown: 'refused' });
});

const halfSigned = { status: 'WAITING_FOR_2ND_SIGNING' };
const signHalf: Attempt = {
  receipt: [200, { items: [{ isSuccess: true, type: 'giro', executionResult: halfSigned }] }],
};
test.each([
  ['needs no signature of the customer', askOthers],
  ['the customer has signed', signHalf],
])('a setting that %s, but somebody else must sign, waits', async (_, attempt) => {
  for (const [name, endpoint, useWrite] of settings) {
    expect(await pressAgain([name, endpoint, useWrite], attempt)).toMatchObject({
      said: ['waiting'],
    });
  }
});

test.each(['an order of shares', 'a card in place of a worn one'])(
  '%s that somebody else must sign, too, is neither done nor given again',
  async (order) => {
    const [name, endpoint, useWrite] = signedOrders.find(([row]) => row === order) as Row;
    for (const attempt of [askOthers, signHalf]) {
      expect(await pressAgain([name, endpoint, useWrite], attempt)).toEqual({
        said: ['waiting'],
        leadsTo: 'back',
        countSent: [1, 1],
      });
    }
  },
);
