/*
 * Checks that the query function drops payment items whose body is missing or whose source is
 * unknown.
 */
import type { VyxApi } from '~/api/client/VyxApi';
import { getPaymentItemsQueryOptions } from './usePaymentItems';

test('a payment item that nobody can describe leaves the others in the list', async () => {
  // It is kept because `outboxItem`, the body its source calls for, is present.
  const complete = { id: '1', itemSource: 'Outbox', outboxItem: { permissions: [] } };
  const ofNewSource = { id: '3', itemSource: 'Crypto' };
  const api = {
    listPaymentItems: async () => ({
      items: [complete, { id: '2', itemSource: 'RejectedPayment' }, ofNewSource],
    }),
  } as unknown as VyxApi;
  const { queryFn } = getPaymentItemsQueryOptions(api, { agreements: [] });
  expect(await queryFn()).toEqual([complete]);
});
