import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { getFuturePaymentDetailsPayloadQueryKey } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  apply,
  approve,
  chooseAccount,
  done,
  openPayment,
  press,
  refuse,
  type,
} from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

/** The amount stands in the form, and on the receipt once there is one. */
const findReceipt = (amount: string) =>
  waitFor(() => expect(screen.getAllByText(amount)).toHaveLength(2));

test('a transfer goes from the amount to the receipt, and is sent once', async () => {
  const requests = await openPayment();
  for (const key of ['1', '2', ',', '5', '0', 'Næste']) {
    await press(key);
  }
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await chooseAccount('AccountTo-accountListTarnOption-1');
  await screen.findByText('Til Budgetkonto');
  await approve();
  await approve();

  await findReceipt('12,50 kr.');
  expect(requests).toEqual([
    {
      action: 'POST',
      acceptDuplicate: false,
      accountCombinedKey: expect.any(String),
      amount: 12.5,
      creditAccount: { accountNumber: expect.stringMatching(/^\d{10}$/), clearingNumber: '6690' },
      currencyCode: 'DKK',
      paymentSpeedOptions: 'NORMAL',
      transactionNoteSender: 'Til Budgetkonto',
      transferDate: getBankDay(),
      updateReceiver: false,
    },
  ]);
});

test('who deletes the amount while the next step opens is led back to it', async () => {
  await openPayment();
  await press('4');
  const [next] = screen.getAllByText('Næste');
  await act(async () => {
    fireEvent.click(next as HTMLElement);
    fireEvent.click(screen.getByTestId('deleteKey'));
  });
  await waitFor(() => expect(next?.closest('[aria-hidden="true"]')).toBeNull());
});

const filled: PaymentPayload = {
  type: PaymentTransferType.DOMESTIC,
  values: {
    amount: 1000.1,
    accountFrom: '1',
    accountNumber: '42',
    clearingNumber: '6690',
    transactionNoteSender: 'Rent',
  },
  outboxCombinedKey: 'saved',
};

test('texts that were saved with a receiver go to no other one', async () => {
  const saved = {
    receiverId: 7,
    transactionNoteSender: 'Til Mette',
    transactionNoteReceiver: 'Fra Karen',
  };
  const requests = await openPayment({
    payload: {
      type: PaymentTransferType.DOMESTIC,
      requestInitialPanelIndex: 2,
      values: { ...filled.values, ...saved },
    },
  });
  await chooseAccount('AccountTo-accountListTarnOption-1');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(JSON.stringify(requests)).not.toMatch(/Mette|Karen/);
});

test('a payment like an earlier one is made again only when the customer says so', async () => {
  const requests = await openPayment({
    payload: filled,
    replies: [refuse('KSOP651E'), done],
    answer: 'Fortsæt',
  });
  await approve();

  await findReceipt('1.000,10 kr.');
  const request = { amount: 1000.1, transactionNoteSender: 'Rent', outboxCombinedKey: 'saved' };
  expect(requests).toMatchObject([
    { ...request, acceptDuplicate: false },
    { ...request, acceptDuplicate: true },
  ]);
});

test('after a refusal everything is still there, and the amount says what is wrong with it', async () => {
  const requests = await openPayment({
    payload: filled,
    replies: [refuse('KSOB112E'), done],
    answer: 'Ok',
  });
  await approve();
  const refusal = 'Beløbet overskrider bankens beløbsgrænse';
  await screen.findByText(refusal);

  await act(async () => fireEvent.click(screen.getByTestId('deleteKey')));
  await waitFor(() => expect(screen.queryByText(refusal)).toBeNull());
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests[1]).toEqual({ ...requests[0], amount: 1000 });
});

test('a signed payment whose receipt stays away may have been made', async () => {
  const { signingScene } = MutedSceneProcedures;
  jest.spyOn(MutedSceneProcedures, 'signingScene').mockImplementation((payload) => {
    payload.resolve();
    return signingScene(payload);
  });
  await openPayment({
    payload: filled,
    replies: [[200, { bundleId: '7', bundleStatus: 'WAITING_FOR_SIGNING' }]],
    prepareOtherReplies: (bank) =>
      bank.onGet(tarnTestEndpoints.GET_OUTBOX_BUNDLE_RECEIPT).reply(400),
  });
  await approve();
  const said = expect.objectContaining({ title: 'Banken har ikke svaret endnu' });
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledWith(said));
});

test('a Sunday that does for an own account is no day to pay somebody else', async () => {
  const sunday = dateUtc(getBankDay()).day(7);
  const requests = await openPayment({
    payload: {
      ...filled,
      domesticTransferType: 'InternalAccount',
      values: { ...filled.values, transferDate: sunday.toDate() },
    },
  });
  await press('Gemte konti');
  await screen.findByText('Mette Kjær');
  await press('Mette Kjær');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  // Nor is anything offered that isn't sent.
  expect(screen.queryByText('Kreditorreference')).toBeNull();
  expect(requests[0]).toMatchObject({
    receiverName: 'Mette Kjær',
    transferDate: toDateTimeString(sunday.add(1, 'day').toDate()),
  });
});

test('a saved payment of the same day is an ordinary one once that day is closed', async () => {
  const paymentSpeedConfig = {
    options: [{ type: 'NORMAL' }, { type: 'SAME_DAY' }],
    defaultType: 'NORMAL',
    sameDayExpiresAfter: '00:00:00',
  };
  const requests = await openPayment({
    dataContext: {
      ...dataContextMockDK,
      scenes: dataContextMockDK.scenes.map((scene) =>
        scene.type === SceneType.PAYMENT_APPROVE
          ? { ...scene, contextModel: { ...scene.contextModel, paymentSpeedConfig } }
          : scene,
      ),
    },
    payload: { ...filled, values: { ...filled.values, moneyTransferPaymentSpeed: 'SAME_DAY' } },
  });
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ paymentSpeedOptions: 'NORMAL' });
});

test('a text that is deleted from a payment to come is not kept by the bank', async () => {
  const monday = dateUtc(getBankDay()).day(8).toDate();
  const requests = await openPayment({
    payload: {
      ...filled,
      payloadType: 'editFuture',
      futurePaymentCombinedKey: '7',
      values: { ...filled.values, transferDate: monday },
    },
    answer: 'Godkend',
  });
  await press('Egen tekst');
  await type('');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toEqual({
    futurePaymentCombinedKey: '7',
    accountCombinedKey: '1',
    amount: 1000.1,
    transactionNoteSender: '',
    transferDate: toDateTimeString(monday),
  });
});

test.each([
  ['agrees', 'Godkend', 1],
  ['thinks again', 'Annuller', 0],
])('a payment to come is changed if the customer %s', async (_, answer, count) => {
  const payload = {
    ...filled,
    payloadType: 'editFuture',
    futurePaymentCombinedKey: '7',
  } as const;
  const requests = await openPayment({ payload, answer });
  const detailsKey = getFuturePaymentDetailsPayloadQueryKey({ futurePaymentCombinedKey: '7' });
  queryClient.setQueryData(detailsKey, {});
  await approve();
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledTimes(1));
  // Neither could be sent with the change.
  expect(screen.queryByText('Gem til senere')).toBeNull();
  expect(screen.queryByText('Standard')).toBeNull();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await waitFor(() => expect(screen.getAllByText('1.000,10 kr.')).toHaveLength(1 + count));
  expect(requests).toHaveLength(count);
  const isForgotten = queryClient.getQueryData(detailsKey) === undefined;
  expect(isForgotten).toBe(count > 0);
});
