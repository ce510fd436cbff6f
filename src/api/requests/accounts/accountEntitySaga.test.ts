import { QueryClient } from '@tanstack/react-query';
import { accountSelector } from '~/api/dormant/entities/accountSelector';
import { loadingSelector } from '~/api/dormant/entities/loadingReducer';
import { AccountActions } from '~/api/entities/accountsReducer';
import { accountHoldersQueryKey } from '~/api/queries/accountHolders/useAccountHolders';
import type { TarnAccount, UpdateAccountPayload } from '~/api/types/accounts';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { dispatchAndCatchError } from '~/core/requests/putAndWait';
import { AccountSagaActions } from './AccountSagaActions';
import accountEntitySaga from './accountEntitySaga';

const account = (accountCombinedKey: string, accountName = accountCombinedKey) =>
  ({ accountCombinedKey, accountName, sortingKey: 1, ownerList: [{}] }) as unknown as TarnAccount;

const tinkReply = {
  accounts: [{ id: 't', balance: 1.1, currencyDenominatedBalance: { currencyCode: 'DKK' } }],
};

const startApp = ({ enableTink = true } = {}) => {
  const { vyxApi, calls, nextCall } = createFakeVyxApi();
  const queryClient = new QueryClient({
    defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } },
  });
  queryClient.setQueryData(accountHoldersQueryKey({ enableTink }), {
    allTarn: [{ selfServiceAgreement: 'own' }, { selfServiceAgreement: 'company' }],
    tink: [{ id: 'bank', credential: { status: 'UPDATED' } }],
  });
  const { store } = createTestStore(() => accountEntitySaga({ vyxApi, queryClient }, enableTink));
  return {
    store,
    calls,
    nextCall,
    fetch: (accountHolderIds?: string | string[]) =>
      dispatchAndCatchError(store.dispatch, AccountSagaActions.fetchAccountsRequest, {
        accountHolderIds,
      }),
    update: (payload: UpdateAccountPayload) =>
      dispatchAndCatchError(store.dispatch, AccountSagaActions.updateAccountRequest, payload),
    keys: () =>
      accountSelector.accounts(store.getState()).map((stored) => stored.accountCombinedKey),
    isLoading: () => loadingSelector.account(store.getState()),
    isUpdating: (key: string, field?: string) =>
      accountSelector.isUpdating(store.getState().entities.accounts, key, field),
  };
};

describe('a fetch of accounts', () => {
  it('asks for the agreements among the given holders, after the accounts at other banks', async () => {
    const app = startApp();
    app.store.dispatch(AccountActions.set([account('a'), account('b')]));
    const fetched = app.fetch(['bank', 'company']);
    await settle();
    expect(app.isLoading()).toBe(true);
    expect(app.calls).toMatchObject([{ operation: 'listTinkAccounts', args: ['bankUPDATED'] }]);
    app.nextCall().succeed(tinkReply);
    await settle();
    expect(app.calls).toMatchObject([
      {
        operation: 'listCustomerAccounts',
        args: [{ selfServiceAgreement: { agreementCombinedKey: 'company' } }, undefined],
      },
    ]);
    app.nextCall().succeed({ accountList: [account('a')] });
    await fetched;
    expect(app.keys()).toEqual(['b', 'a', 't']);
    expect(app.isLoading()).toBe(false);
  });

  it('without holders asks for everything, and leaves nothing loading when one part fails', async () => {
    const app = startApp();
    const fetched = app.fetch();
    const failure = expect(fetched).rejects.toThrow('outage');
    expect(app.calls.map(({ operation }) => operation)).toEqual([
      'listCustomerAccounts',
      'listTinkAccounts',
    ]);
    app.calls[1]?.fail(new Error('outage'));
    await failure;
    expect(app.isLoading()).toBe(false);
  });

  it('leaves other banks alone where the bank does not offer them', async () => {
    const app = startApp({ enableTink: false });
    const fetched = app.fetch();
    expect(app.calls).toHaveLength(1);
    app.nextCall().succeed({ accountList: [account('a')] });
    await fetched;
    expect(app.keys()).toEqual(['a']);
  });
});

describe('an update of an account', () => {
  const accountCombinedKey = 'a';

  it('keeps what another update changed meanwhile', async () => {
    const app = startApp();
    app.store.dispatch(AccountActions.set([account('a'), account('b')]));
    const renamed = app.update({ accountCombinedKey, newAccountName: 'Holiday' });
    const marked = app.update({ accountCombinedKey, newFavoriteMark: true });
    expect(app.isUpdating('a', 'accountName')).toBe(true);
    expect(app.isUpdating('a', 'sortingKey')).toBe(false);
    expect(app.calls.map(({ operation }) => operation)).toEqual([
      'updateAccount',
      'updateAccountFavoriteMark',
    ]);
    app.nextCall().succeed();
    app.nextCall().succeed();
    await Promise.all([renamed, marked]);
    expect(accountSelector.accounts(app.store.getState())).toMatchObject([
      { accountCombinedKey: 'a', accountName: 'Holiday', favoriteMark: true, sortingKey: 1 },
      { accountCombinedKey: 'b', accountName: 'b' },
    ]);
    expect(app.isUpdating('a')).toBe(false);
  });

  it.each([
    ['the bank refuses it', 'a', 'refused'],
    ['the store does not know the account', 'x', 'Unable to lookup account with id: x'],
  ])('fails when %s', async (_, key, message) => {
    const app = startApp();
    app.store.dispatch(AccountActions.set([account('a')]));
    const failure = expect(
      app.update({ accountCombinedKey: key, newAccountName: 'Holiday' }),
    ).rejects.toThrow(message);
    const call = app.nextCall();
    if (key === 'a') {
      call.fail(new Error('refused'));
    } else {
      call.succeed();
    }
    await failure;
    expect(accountSelector.tarnAccounts(app.store.getState())).toEqual([account('a')]);
    expect(app.isUpdating(key)).toBe(false);
  });
});
