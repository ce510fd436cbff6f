import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { openMainArea } from '~/app/testing/openMainArea';
import { toDateTimeString } from '~/base/helpers/dates';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

type Reply = [status: number, body?: object];

/** Nothing has to be signed. */
const done: Reply = [200, { bundleOperationsToApprove: [], outboxCombinedKey: '1' }];
const refuse = (subCode: string): Reply => [400, { code: 'EB00999', extensions: { subCode } }];

/** The bank answers in this order, and the customer presses this button in all dialogs. */
const openPayment = async (payload?: PaymentPayload, replies = [done], answer = '') => {
  const requests: Record<string, unknown>[] = [];
  const reply = ({ data }: { data?: string }) => {
    requests.push(JSON.parse(data ?? ''));
    return replies[requests.length - 1] as Reply;
  };
  jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons = [] }) => ({
    dialogId: 0,
    payload: {
      buttonId: buttons.find(({ title }) => title === answer)?.id,
      status: ModalStatus.BUTTON_PRESSED,
    },
  }));
  const prepareBank = (bank: MockAdapter) => {
    bank.onPost(tarnTestEndpoints.CREATE_MONEY_TRANSFER).reply(reply);
    bank.onPatch(tarnTestEndpoints.EDIT_FUTURE_MONEY_TRANSFER).reply(reply);
  };
  const { send } = await openMainArea({ prepareBank, routines: [errorHandlerSaga] });
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)));
  await screen.findAllByText('Næste');
  return requests;
};

const press = async (name: string) => {
  await act(async () => fireEvent.click(screen.getAllByText(name)[0] as HTMLElement));
  // A second press in the same frame would be ignored.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
};
const chooseAccount = async (testId: string) => {
  const [account] = await screen.findAllByTestId(testId);
  await act(async () => fireEvent.click(account as HTMLElement));
};
const approve = () => act(async () => dragApproveHandle());

afterEach(() => jest.restoreAllMocks());

test('a transfer goes from the amount to the receipt, and is sent once', async () => {
  const requests = await openPayment();
  for (const key of ['1', '2', ',', '5', '0', 'Næste']) await press(key);
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await chooseAccount('AccountTo-accountListTarnOption-1');
  await screen.findByText('Til Budgetkonto');
  await approve();
  await approve();

  expect(await screen.findByText('12,50 kr.')).toBeTruthy();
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
      transferDate: toDateTimeString(Date.now()),
      updateReceiver: false,
    },
  ]);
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

test('a payment like an earlier one is made again only when the customer says so', async () => {
  const requests = await openPayment(filled, [refuse('KSOP651E'), done], 'Fortsæt');
  await approve();

  expect(await screen.findByText('1.000,10 kr.')).toBeTruthy();
  const request = { amount: 1000.1, transactionNoteSender: 'Rent', outboxCombinedKey: 'saved' };
  expect(requests).toMatchObject([
    { ...request, acceptDuplicate: false },
    { ...request, acceptDuplicate: true },
  ]);
});

test('after a refusal everything is still there, and the amount says what is wrong with it', async () => {
  const requests = await openPayment(filled, [refuse('KSOB112E'), done], 'Ok');
  await approve();
  const refusal = 'Beløbet overskrider bankens beløbsgrænse';
  await screen.findByText(refusal);

  await act(async () => fireEvent.click(screen.getByTestId('deleteKey')));
  expect(screen.queryByText(refusal)).toBeNull();
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests[1]).toEqual({ ...requests[0], amount: 1000 });
});

test.each([
  ['agrees', 'Godkend', 1],
  ['thinks again', 'Annuller', 0],
])('a payment to come is changed if the customer %s', async (_, answer, count) => {
  const payload = { payloadType: 'editFuture', futurePaymentCombinedKey: '7' } as const;
  const requests = await openPayment({ ...filled, ...payload }, [done], answer);
  await approve();
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledTimes(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(requests).toHaveLength(count);
  expect(screen.queryByText('1.000,10 kr.') !== null).toBe(count === 1);
});
