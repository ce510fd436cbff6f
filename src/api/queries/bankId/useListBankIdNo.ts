import { useMutation, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { BlockNorwayBankIdPayload, ListBankIdNorwayResponse } from '~/api/types/bankId';

export const listBankIdNorwayQueryCategory = 'listBankIdNorwayQuery';

export const getListBankIdNoQueryOptions = (api: VyxApi) => ({
  queryKey: [listBankIdNorwayQueryCategory],
  queryFn: () => api.listBankIdNorway(),
});

/** The customer's BankID at this bank. Without one the back end answers 404. */
export const useListBankIdNo = (options?: QueryAccessorOptions<ListBankIdNorwayResponse>) =>
  useQuery({ ...getListBankIdNoQueryOptions(useApi()), ...options });

export const useBlockNorwayBankId = (
  options?: MutationAccessorOptions<unknown, BlockNorwayBankIdPayload>,
) => {
  const api = useApi();
  return useMutation<unknown, Error, BlockNorwayBankIdPayload>({
    mutationFn: (payload) => api.blockNorwayBankId(payload),
    ...options,
  });
};
