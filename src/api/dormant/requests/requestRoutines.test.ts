import { QueryClient } from '@tanstack/react-query';
import { PaymentAction } from '~/api/types/payments';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { dispatchAndCatchError } from '~/core/requests/putAndWait';
import { textToBase64 } from '~/platform/crypto/base64';
import accountDebitCreditEntitySaga, {
  AccountDebitCreditSagaActions,
} from './accountDebitCreditEntitySaga';
import bulkApproveDraftsEntitySaga, {
  BulkApproveDraftsSagaActions,
} from './bulkApproveDraftsEntitySaga';
import customerPaymentLimitsSaga, {
  CustomerPaymentLimitsSagaActions,
} from './customerPaymentLimitsSaga';
import foreignTransferSaga, { ForeignTranserSagaActions } from './foreignTransferSaga';
import futurePaymentEntitySaga, { FuturePaymentsSagaActions } from './futurePaymentEntitySaga';
import giroPaymentSaga, { GiroPaymentSagaActions } from './giroPaymentSaga';
import paperflowEnrollmentsEntitySaga, {
  PaperflowEnrollmentSagaActions,
} from './paperflowEnrollmentsEntitySaga';
import paymentItemsSaga, { PaymentItemsSagaActions } from './paymentItemsSaga';
import signingCasesEntitySaga, { SigningCasesSagaActions } from './signingCasesEntitySaga';
import signingLinkEntitySaga, { SigningLinkSagaActions } from './signingLinkEntitySaga';

const startApp = () => {
  const { vyxApi, nextCall } = createFakeVyxApi();
  const queryClient = new QueryClient();
  const context = { vyxApi, queryClient };
  const { store, actions } = createTestStore(
    ...[
      accountDebitCreditEntitySaga,
      customerPaymentLimitsSaga,
      bulkApproveDraftsEntitySaga,
      foreignTransferSaga,
      futurePaymentEntitySaga,
      giroPaymentSaga,
      paperflowEnrollmentsEntitySaga,
      paymentItemsSaga,
      signingCasesEntitySaga,
      signingLinkEntitySaga,
    ].map((routine) => () => routine(context)),
  );
  const { dispatch } = store;
  const entities = () => store.getState().entities;
  const types = () => actions.map(({ type }) => type);
  return { dispatch, entities, types, nextCall, queryClient };
};

it("an account's debit and credit amounts stay as first fetched", async () => {
  const { dispatch, entities, types, nextCall } = startApp();
  const fetchAmounts = async (...accounts: { accountCombinedKey: string; note: string }[]) => {
    dispatch(
      AccountDebitCreditSagaActions.fetchAccountDebitCreditRequest({ payload: { accounts: [] } }),
    );
    nextCall().succeed({ accountList: accounts });
    await settle();
  };
  await fetchAmounts({ accountCombinedKey: 'a', note: 'first' });
  await fetchAmounts(
    { accountCombinedKey: 'a', note: 'second' },
    { accountCombinedKey: 'b', note: 'first' },
  );
  expect(entities().accountDebitCredit.all).toEqual([
    { accountCombinedKey: 'a', note: 'first' },
    { accountCombinedKey: 'b', note: 'first' },
  ]);

  dispatch(
    AccountDebitCreditSagaActions.fetchAccountDebitCreditRequest({ payload: { accounts: [] } }),
  );
  nextCall().fail(new Error('Offline'));
  await settle();
  expect(types().slice(-2)).toEqual([
    'account-debit-credit/FETCH_FAILURE',
    'api-saga-actions/UNHANDLED_ERROR',
  ]);
});

it('future payments belong to the account that was asked for', async () => {
  const { dispatch, entities, nextCall } = startApp();
  const payload = { accountCombinedKey: 'a' };
  dispatch(FuturePaymentsSagaActions.fetchFuturePaymentsRequest({ payload }));
  nextCall().succeed({
    futurePayments: [{ futurePaymentCombinedKey: '1', accountCombinedKey: 'other' }],
  });
  await settle();
  expect(entities().futurePayments.byId).toEqual({
    1: { futurePaymentCombinedKey: '1', accountCombinedKey: 'a' },
  });
});

it('a checked foreign transfer is not announced as a created one', async () => {
  const { dispatch, types, nextCall } = startApp();
  for (const action of [PaymentAction.VALIDATE, PaymentAction.SAVE]) {
    const payload = { action, foreignTransfer: {} as never };
    dispatch(ForeignTranserSagaActions.createForeignTransfer({ payload }));
    nextCall().succeed({});
    await settle();
  }
  expect(types().filter((type) => type.endsWith('SUCCESS'))).toEqual([
    'foreign-transfer/VALIDATE_FOREIGN_TRANSFER_SUCCESS',
    'foreign-transfer/CREATE_REQUEST_SUCCESS',
  ]);
});

it('giro payments of all countries are one operation, each announced by its own country', async () => {
  const { dispatch, types, nextCall } = startApp();
  const payload = { amount: 1 };
  dispatch(GiroPaymentSagaActions.createGiroPaymentNO({ payload }));
  const { operation, args, succeed } = nextCall();
  expect([operation, args]).toEqual(['deprecatedCreateGiroPayment', [payload]]);
  succeed({ bundleId: '1' });
  await settle();
  expect(types().at(-1)).toBe('giro-payment-no/CREATE_REQUEST_SUCCESS');
});

it('counts of what waits are read anew even after an approval that failed', async () => {
  const { dispatch, nextCall, queryClient } = startApp();
  queryClient.setQueryData(['notificationsCount', { agreements: [] }], {});
  const approval = dispatchAndCatchError(
    dispatch,
    BulkApproveDraftsSagaActions.bulkApproveDrafts,
    {},
  );
  nextCall().fail(new Error('Refused'));
  await expect(approval).rejects.toThrow('Refused');
  await settle();
  expect(queryClient.getQueryCache().getAll()[0]?.state.isInvalidated).toBe(true);
});

it('payment limits are those last sent or read', async () => {
  const { dispatch, entities, nextCall } = startApp();
  const payload = { currencyCode: 'DKK', paymentLimit: 500 };
  dispatch(CustomerPaymentLimitsSagaActions.updateCustomerPaymentLimitsRequest({ payload }));
  expect(entities().customerPaymentLimits).toBeNull();
  nextCall().succeed();
  await settle();
  expect(entities().customerPaymentLimits).toEqual(payload);

  dispatch(CustomerPaymentLimitsSagaActions.getCustomerPaymentLimitsRequest({ payload: {} }));
  const limits = { currencyCode: 'DKK', paymentLimit: 900 };
  nextCall().succeed({ getCustomerPaymentLimitsResponse: { ...limits, responseHeader: {} } });
  await settle();
  expect(entities().customerPaymentLimits).toEqual(limits);
});

it('a deleted enrolment leaves the store once the back end has confirmed', async () => {
  const { dispatch, entities, nextCall } = startApp();
  dispatch(PaperflowEnrollmentSagaActions.fetchPaperflowEnrollments({ payload: ['agreement'] }));
  nextCall().succeed([{ key: 'a' }, { key: 'b' }]);
  await settle();
  dispatch(PaperflowEnrollmentSagaActions.deletePaperflowEnrollment({ payload: { key: 'a' } }));
  expect(entities().paperflowEnrollments.allIds).toEqual(['a', 'b']);
  nextCall().succeed();
  await settle();
  expect(entities().paperflowEnrollments.allIds).toEqual(['b']);

  dispatch(PaperflowEnrollmentSagaActions.fetchPaperflowEnrollments({ payload: ['agreement'] }));
  nextCall().succeed(undefined);
  await settle();
  expect(entities().paperflowEnrollments.allIds).toEqual(['b']);
});

it('the address of a signing page arrives as text, or the request fails', async () => {
  const { dispatch, nextCall } = startApp();
  const payload = { documentPackageIdList: ['1'], redirectUrl: 'https://done.invalid' };
  const createLink = () =>
    dispatchAndCatchError(dispatch, SigningLinkSagaActions.createSigningLink, payload);
  const link = createLink();
  const signingLink = textToBase64('https://signing.invalid/1');
  nextCall().succeed({ createSigningLinkResponse: { signingLink } });
  expect(await link).toEqual({ decodedSigningLink: 'https://signing.invalid/1' });

  const failing = createLink();
  nextCall().succeed({});
  await expect(failing).rejects.toThrow();
});

it('of deleted payment items, those leave the store that the bank has let go', async () => {
  const { dispatch, entities, types, nextCall, queryClient } = startApp();
  queryClient.setQueryData(['notificationsCount', { agreements: [] }], {});
  const payload = { agreements: ['agreement'] };
  dispatch(PaymentItemsSagaActions.listPaymentItems({ payload }));
  const items = ['a', 'b'].map((paymentItemCombinedKey) => ({ paymentItemCombinedKey }));
  nextCall().succeed({ items });
  await settle();
  const deleteItems = () =>
    dispatchAndCatchError(dispatch, PaymentItemsSagaActions.deletePaymentItem, {
      items: ['a', 'b'],
    });
  const deletion = deleteItems();
  nextCall().succeed({
    items: [
      { paymentItemCombinedKey: 'a', status: 'Success' },
      { paymentItemCombinedKey: 'b', status: 'Ignored' },
    ],
  });
  await deletion;
  expect(entities().paymentItems.allIds).toEqual(['b']);
  expect(types().at(-1)).toBe('payment-items-saga/DELETE_PAYMENT_ITEMS_SUCCESS');
  expect(queryClient.getQueryCache().getAll()[0]?.state.isInvalidated).toBe(true);

  const unclear = deleteItems();
  nextCall().succeed({});
  await expect(unclear).rejects.toThrow();
  expect(entities().paymentItems.allIds).toEqual(['b']);
});

it('signing cases are stored, and a bank that has none adds nothing', async () => {
  const { dispatch, entities, nextCall } = startApp();
  for (const caseList of [[{ caseId: '1' }], undefined]) {
    dispatch(SigningCasesSagaActions.fetchSigningCasesList({ payload: {} }));
    nextCall().succeed({ listSigningCasesResponse: { caseList } });
    await settle();
    expect(entities().signingCasesList.allIds).toEqual(['1']);
  }
});
