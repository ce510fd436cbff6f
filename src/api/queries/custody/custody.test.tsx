import { act, renderHook, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import {
  type CustodyAccount,
  CustodyAccountTypeId,
  type CustodyPage,
  TradeOrderStatus,
} from '~/api/types/custody';
import { tradeInformationStub } from '~/mocks/stubs/investment/securityStubs';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { sortCustodyAccounts } from './sortCustodyAccounts';
import { tradableSEFundsAccounts } from './tradableSEFundsAccounts';
import { useInfiniteCustodyTradeOrder } from './useInfiniteCustodyTradeOrder';

afterEach(() => queryClient.clear());

test('custody accounts are in the order of their names, capitals first, then of their numbers', () => {
  const accounts = ['b 10', 'b 9', 'a 1', 'C 2'].map((text) => {
    const [accountName, accountNumber] = text.split(' ');
    return { accountName, accountNumber } as CustodyAccount;
  });
  expect(
    sortCustodyAccounts(accounts).map(
      (account) => `${account.accountName} ${account.accountNumber}`,
    ),
  ).toEqual(['C 2', 'a 1', 'b 9', 'b 10']);
});

test('Swedish funds are traded only from accounts for funds', () => {
  const accounts = [undefined, ...Object.values(CustodyAccountTypeId)].map((accountTypeId) =>
    tradeInformationStub({ accountTypeId }),
  );
  expect(tradableSEFundsAccounts(accounts).map(({ accountTypeId }) => accountTypeId)).toEqual([
    CustodyAccountTypeId.FUND,
    CustodyAccountTypeId.IP,
    CustodyAccountTypeId.ISK,
  ]);
  expect(tradableSEFundsAccounts(undefined)).toEqual([]);
});

const key = (seq: string) => ({ seq, tms: '2026' });

const readOrders = async (pages: readonly CustodyPage<never>[]) => {
  const { api } = createMockedVyxApi();
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = {} as never;
  const answers = [...pages];
  const call = jest
    .spyOn(api, 'listCustodyTradeOrders')
    .mockImplementation(async () => answers.shift() as never);
  const payload = {
    custodyAccountCombinedKey: 'depot',
    status: TradeOrderStatus.ACTIVE,
    includeDetails: true,
    startDateTime: '2026',
  };
  const { result } = renderHook(() => useInfiniteCustodyTradeOrder(payload), {
    wrapper: VyxApiProvider,
  });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  while (result.current.hasNextPage) {
    await act(() => result.current.fetchNextPage());
  }
  return call.mock.calls.map(([parameters]) => parameters);
};

test('orders are read until a page names no further one', async () => {
  const pages = [
    { data: [], scrollKey: key('1') },
    { data: [], hasMoreData: true },
  ];
  expect(await readOrders(pages)).toEqual([
    expect.objectContaining({ startDateTime: '2026' }),
    {
      custodyAccountCombinedKey: 'depot',
      status: TradeOrderStatus.ACTIVE,
      includeDetails: true,
      'scrollKey.seq': '1',
      'scrollKey.tms': '2026',
    },
  ]);
});

test('reading ends when a page names itself as the next one', async () => {
  const pages = Array.from({ length: 9 }, () => ({ data: [], scrollKey: key('1') }));
  expect(await readOrders(pages)).toHaveLength(2);
});
