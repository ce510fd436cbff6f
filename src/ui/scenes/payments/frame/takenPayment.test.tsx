import { act, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { templatePathToRegex } from '~/api/client/urls';
import { getBankDay } from '~/api/queries/payments/bankClock';
import type { DataContext } from '~/content/dataContext/DataContext';
import { SceneType } from '~/content/dataContext/SceneType';
import { navigationRef } from '~/core/navigation/navigationRef';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { approve, openPayment, refuse } from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

const payload = {
  type: PaymentTransferType.DOMESTIC,
  values: {
    amount: 100,
    accountFrom: 'x',
    accountNumber: '42',
    clearingNumber: '6690',
    transactionNoteSender: 'Rent',
  },
};
const operation = { uri: '1', permissions: ['Approve'], status: 'WAITING_FOR_SIGNING' };
const taken = { bundleOperationsToApprove: [operation], outboxCombinedKey: '1' };

test.each([
  ['its signing bundle is refused', 'CREATE_SIGNING_BUNDLE', taken, 'Information'],
  ['the page to sign on is refused', 'INIT_SIGN', taken, 'Information'],
  ['a server on the way sends a page', undefined, '<html>', 'Banken har ikke svaret endnu'],
  [
    'a server on the way sends an error',
    undefined,
    { code: 'EB0' },
    'Banken har ikke svaret endnu',
  ],
] as const)(
  'a payment is neither done nor sent again when %s',
  async (_, endpoint, answer, title) => {
    const requests = await openPayment({
      payload,
      replies: [[200, answer as object]],
      answer: 'Ok',
      prepareOtherReplies: (bank) =>
        endpoint && bank.onPost(tarnTestEndpoints[endpoint]).reply(503),
    });
    await screen.findByText('Rent');
    await approve();
    const said = expect.objectContaining({ title });
    await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledWith(said));
    await waitFor(() => expect(screen.queryByTestId('swipeToApproveHandle')).toBeNull());
    expect(requests).toHaveLength(1);
  },
);

test('who may not sign a payment that was taken hears why', async () => {
  await openPayment({
    payload,
    replies: [[200, taken]],
    answer: 'Luk',
    prepareOtherReplies: (bank) =>
      bank.onPost(tarnTestEndpoints.CREATE_SIGNING_BUNDLE).reply(...refuse('KSOB113E')),
  });
  await screen.findByText('Rent');
  await approve();
  const message = expect.stringMatching(/ligger under Betalinger.*overskrider din beløbsgrænse$/s);
  const said = expect.objectContaining({ message });
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledWith(said));
});

/** The customer signs, and this is what the bank says of the payment. */
const signWith = (executionResult: object, isSuccess: boolean) => {
  const { signingScene } = MutedSceneProcedures;
  jest.spyOn(MutedSceneProcedures, 'signingScene').mockImplementation((scene) => {
    scene.resolve();
    return signingScene(scene);
  });
  const items = [{ isSuccess, type: 'moneytransfer', executionResult }];
  const receipt = templatePathToRegex(tarnTestEndpoints.GET_SIGNING_BUNDLE_RECEIPT);
  return (bank: MockAdapter) => bank.onGet(receipt).reply(200, { items });
};

test('a payment that somebody else still has to sign is told so', async () => {
  await openPayment({
    payload,
    replies: [[200, taken]],
    prepareOtherReplies: signWith({ status: 'WAITING_FOR_2ND_SIGNING' }, true),
  });
  await screen.findByText('Rent');
  await approve();
  await screen.findAllByText('Afventer anden signering');
});

test('a payment that the receipt refuses waits in the outbox, and is not made out again', async () => {
  const requests = await openPayment({
    payload,
    replies: [[200, taken]],
    answer: 'Luk',
    prepareOtherReplies: signWith({ reason: 'Closed' }, false),
  });
  await screen.findByText('Rent');
  await approve();
  const said = expect.objectContaining({ message: expect.stringMatching(/Closed$/) });
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledWith(said));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByTestId('swipeToApproveHandle')).toBeNull());
  expect(requests).toHaveLength(1);
});

test.each<[string, PaymentPayload, object, DataContext]>([
  ['a transfer', payload, {}, dataContextMockDK],
  [
    'an e-invoice',
    {
      type: PaymentTransferType.EFAKTURA_NO,
      values: {
        amount: 100,
        accountFrom: 'x',
        giroNumberNO: '97102041171',
        transferDate: getBankDay(),
      },
    },
    { shouldFilterByEInvoice: true },
    dataContextMockNO,
  ],
])('%s that isn’t signed is found among its like', async (_, opened, outbox, dataContext) => {
  await openPayment({
    dataContext,
    payload: opened,
    replies: [[200, taken]],
    answer: 'Gå til betaling',
    prepareOtherReplies: (bank) => bank.onPost(tarnTestEndpoints.CREATE_SIGNING_BUNDLE).reply(503),
  });
  await screen.findByTestId('swipeToApproveHandle');
  await approve();
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: SceneType.OUTBOX_PAYMENT_INSTANT_ACTION,
      params: { payload: outbox },
    }),
  );
});
