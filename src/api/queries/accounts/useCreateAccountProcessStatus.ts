import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CreateAccountProcessStatusResponse } from '~/api/types/accounts';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly processId: string };

export const createAccountProcessStatusQueryCategory = 'createAccountProcessStatus';

export const getCreateAccountProcessStatusQueryKey = (payload?: Payload): QueryKey => [
  createAccountProcessStatusQueryCategory,
  payload,
];

export const getCreateAccountProcessStatusQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getCreateAccountProcessStatusQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.createAccountProcessStatus(payload);
  },
  enabled: Boolean(payload),
});

export const useCreateAccountProcessStatus = (
  payload?: Payload,
  options?: QueryAccessorOptions<CreateAccountProcessStatusResponse>,
) => useQuery({ ...getCreateAccountProcessStatusQueryOptions(useApi(), payload), ...options });
