import { getAccessTokens, storeAccessTokens } from '~/api/auth/tokenStore';
import { queryClient } from '~/api/provider/queryClient';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { AccountSagaActions } from '~/api/requests/accounts/AccountSagaActions';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { temporaryFiles } from '~/platform/temporaryFiles/temporaryFiles';
import type { WalletTokens } from '~/platform/wallet/types';

let mockWalletTokens: WalletTokens | undefined;
const mockSaveCards = jest.fn();

jest.mock('~/base/config/isAppleWalletExtensionEnabled', () => ({
  isAppleWalletExtensionEnabled: () => true,
}));
jest.mock('~/platform/wallet/wallet', () => ({
  wallet: {
    saveCards: (data: object) => mockSaveCards(data),
    getAccessTokens: async () => mockWalletTokens,
    storeAccessTokens: async (tokens: WalletTokens) => {
      mockWalletTokens = tokens;
    },
  },
}));

const ACCOUNTS = '/api/accounts/list';
const AGREEMENTS = '/api/service-agreements/self';

test('whoever logs in next finds nothing of the former customer, also of calls still under way', async () => {
  await prepareDevice(returningCustomer);
  const app = startTestApp();
  app.bank.answers[ACCOUNTS] = { accountList: [{ accountName: "Anna's", ownerList: [{}] }] };
  const fetchAccounts = () =>
    app.store.dispatch(AccountSagaActions.fetchAccountsRequest({ payload: {} }));
  const readEverything = () =>
    JSON.stringify([
      app.store.getState(),
      queryClient.getQueryCache().getAll(),
      queryClient.getMutationCache().getAll(),
    ]);

  await app.reach(SceneType.PIN_LOGIN);
  app.store.dispatch(AuthSagaActions.validateLoginPinCodeViewComplete());
  await app.reach(AppArea.MAIN);
  fetchAccounts();
  await app.settle();
  expect(readEverything()).toContain("Anna's");

  for (const part of [ACCOUNTS, AGREEMENTS]) {
    app.bank.hold(part);
  }
  app.forgetAnswers();
  fetchAccounts();
  fetchTarnAccountHolders().catch(() => {});
  const deleteFiles = jest.spyOn(temporaryFiles, 'deleteAll');
  app.store.dispatch(FlowSagaActions.logoutAndRequireNationalScheme());
  await app.reach(SceneType.LOGIN);
  expect(deleteFiles).toHaveBeenCalled();
  for (const part of [ACCOUNTS, AGREEMENTS]) {
    app.bank.release(part);
  }
  await app.settle();
  expect(readEverything()).not.toContain('Anna');
  app.stop();
});

test("the phone's wallet keeps no cards, and no tokens that the next customer's could be paired with", async () => {
  await prepareDevice(returningCustomer);
  await storeAccessTokens("Anna's", "Anna's");
  const app = startTestApp();
  await app.reach(SceneType.PIN_LOGIN);
  app.store.dispatch(FlowSagaActions.logoutAndRequireNationalScheme());
  await app.reach(SceneType.LOGIN);
  expect(mockSaveCards).toHaveBeenCalledWith(expect.objectContaining({ cards: [] }));
  await storeAccessTokens("Bo's");
  expect(await getAccessTokens()).toEqual({ accessToken: "Bo's", refreshToken: null });
  app.stop();
});
