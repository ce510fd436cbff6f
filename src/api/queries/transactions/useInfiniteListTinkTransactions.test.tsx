import { act, renderHook, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { QueryTinkTransactionsResponse } from '~/api/types/tink';
import { tinkTransactionStub } from '~/mocks/stubs/tink/tinkTransactions';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { useInfiniteListTinkTransactions } from './useInfiniteListTinkTransactions';

afterEach(() => queryClient.clear());

const readToTheEnd = async (answer: (offset: number) => QueryTinkTransactionsResponse) => {
  const { api } = createMockedVyxApi();
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = {} as never;
  const query = jest
    .spyOn(api, 'queryTinkTransactions')
    .mockImplementation((async ({ offset = 0 }) =>
      answer(offset)) as typeof api.queryTinkTransactions);
  const { result } = renderHook(() => useInfiniteListTinkTransactions({ id: 'a', limit: 2 }), {
    wrapper: VyxApiProvider,
  });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  for (let page = 1; page < 9 && result.current.hasNextPage; page += 1) {
    await act(() => result.current.fetchNextPage());
  }
  return query.mock.calls.map(([{ offset }]) => offset);
};

const createResults = (count: number) =>
  Array.from({ length: count }, () => ({ transaction: tinkTransactionStub() }));

test.each([
  [
    'pages run out',
    (offset: number) => ({ query: { offset }, results: createResults(offset < 4 ? 2 : 0) }),
    [undefined, 2, 4],
  ],
  ['the other bank names no offset', () => ({ query: {}, results: createResults(2) }), [undefined]],
  [
    'it names the first page each time',
    () => ({ query: { offset: 0 }, results: createResults(2) }),
    [undefined, 2],
  ],
])('reading ends when %s', async (_name, answer, offsets) => {
  expect(await readToTheEnd(answer)).toEqual(offsets);
});
