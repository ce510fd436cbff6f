import { waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { createTestStore } from '~/app/testing/createTestStore';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { paymentCardStub } from '~/mocks/stubs/cards/paymentCards';
import { wallet } from '~/platform/wallet/wallet';
import appleWalletSaga from './appleWalletSaga';
import { WalletSagaActions } from './WalletSagaActions';

const apple = { certificates: ['c'], nonce: 'n', nonceSignature: 's' };
const google = { clientDeviceId: 'd', clientWalletAccountId: 'a' };
const [first, second] = [
  paymentCardStub({ cardCombinedKey: 'first' }),
  paymentCardStub({ cardCombinedKey: 'second' }),
];

const start = () => {
  const api = {
    enrollApplePay: jest.fn(async (_: object) => 'for Apple'),
    enrollGooglePay: jest.fn(async (_: object) => 'for Google'),
  };
  VyxApiProvider.api = api as never;
  VyxApiProvider.authApi = {} as never;
  const activate = jest.spyOn(wallet, 'activateCard').mockResolvedValue(true);
  const refresh = jest.spyOn(queryClient, 'invalidateQueries').mockResolvedValue();
  return { ...createTestStore(appleWalletSaga), api, activate, refresh };
};

afterEach(() => jest.restoreAllMocks());

test.each([
  [apple, 'enrollApplePay', 'for Apple'],
  [google, 'enrollGooglePay', 'for Google'],
] as const)('a card is enrolled for the wallet that asks', async (data, enrol, answer) => {
  jest.spyOn(wallet, 'getWalletData').mockResolvedValue(data);
  const { store, api, activate, refresh } = start();
  store.dispatch(WalletSagaActions.addCard(first));
  await waitFor(() => expect(refresh).toHaveBeenCalled());
  expect(api[enrol]).toHaveBeenCalledWith({ cardCombinedKey: 'first', ...data });
  expect(activate).toHaveBeenCalledWith(answer);
});

test('a second card takes the place of one that waits for the wallet', async () => {
  let answerFirst: (data: unknown) => void = () => {};
  jest
    .spyOn(wallet, 'getWalletData')
    .mockImplementationOnce(() => new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValue(apple);
  const { store, api, refresh } = start();
  store.dispatch(WalletSagaActions.addCard(first));
  store.dispatch(WalletSagaActions.addCard(second));
  answerFirst(apple);
  await waitFor(() => expect(refresh).toHaveBeenCalled());
  expect(api.enrollApplePay.mock.calls).toEqual([[{ cardCombinedKey: 'second', ...apple }]]);
});

test('only what the bank refuses is explained', async () => {
  const getWalletData = jest.spyOn(wallet, 'getWalletData').mockRejectedValueOnce('cancelled');
  const { store, actions, api, activate } = start();
  store.dispatch(WalletSagaActions.addCard(first));
  await waitFor(() => expect(getWalletData).toHaveBeenCalledTimes(1));

  getWalletData.mockResolvedValue(google);
  const refusal = new Error('no');
  api.enrollGooglePay.mockRejectedValue(refusal);
  store.dispatch(WalletSagaActions.addCard(first));
  await waitFor(() => expect(actions).toContainEqual(ErrorHandlerActions.throwError(refusal)));
  const errors = actions.filter(({ type }) => type === ErrorHandlerActions.throwError(0).type);
  expect(errors).toHaveLength(1);
  expect(activate).not.toHaveBeenCalled();
});
