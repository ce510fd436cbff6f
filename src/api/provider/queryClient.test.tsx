import { CancelledError, onlineManager, useMutation, useQuery } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { createFakeVyxApi } from '~/app/testing/createFakeVyxApi';
import { queryClient } from './queryClient';
import { useApi } from './useApi';
import { VyxApiProvider } from './VyxApiProvider';

const startApp = () => {
  const { vyxApi, nextCall } = createFakeVyxApi();
  VyxApiProvider.api = vyxApi;
  VyxApiProvider.authApi = {} as never;
  return { vyxApi, nextCall };
};

afterEach(() => {
  onlineManager.setOnline(true);
  queryClient.clear();
  VyxApiProvider.api = undefined;
});

it('without network, reads and orders fail at once instead of waiting for it', async () => {
  const { nextCall } = startApp();
  onlineManager.setOnline(false);
  const { result } = renderHook(
    () => {
      const api = useApi();
      const roles = useQuery({ queryKey: ['roles'], queryFn: () => api.getRoles() });
      const order = useMutation({ mutationFn: () => api.publishDrafts({}) });
      return { roles, order };
    },
    { wrapper: VyxApiProvider },
  );
  result.current.order.mutate();
  await waitFor(() => expect(result.current.order.isPending).toBe(true));
  nextCall().fail(new Error('Offline'));
  nextCall().fail(new Error('Offline'));
  await waitFor(() => expect(result.current.roles.isError).toBe(true));
  await waitFor(() => expect(result.current.order.isError).toBe(true));
});

it("an answer that arrives after the logout is in nobody's cache", async () => {
  const { vyxApi, nextCall } = startApp();
  const options = { queryKey: ['roles'], queryFn: () => vyxApi.getRoles() };
  const reading = queryClient.fetchQuery(options);
  queryClient.clear();
  nextCall().succeed('former customer');
  await expect(reading).rejects.toThrow(CancelledError);
  expect(queryClient.getQueryData(['roles'])).toBeUndefined();
});
