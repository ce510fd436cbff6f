import { type QueryClient, type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  CompanyAccountHolder,
  PrivateAccountHolder,
  TarnAccountHolder,
} from '~/api/types/accountHolders';
import { convertAgreementsToAccountHolders } from './convertAgreements';
import { listSelfServiceAgreementsQueryOptions } from './useSelfServiceAgreements';

export const tarnAccountHoldersQueryCategory = 'tarnAccountHolders';

/** Those for whom the customer may act at this bank. */
export type TarnAccountHolderLists = {
  /** The companies first. */
  readonly all: readonly TarnAccountHolder[];
  readonly companies: readonly CompanyAccountHolder[];
  readonly private: readonly PrivateAccountHolder[];
};

export const getTarnAccountHoldersQueryKey = (): QueryKey => [tarnAccountHoldersQueryCategory];

export const tarnAccountHoldersQueryOptions = (api: VyxApi, client: QueryClient) => ({
  queryKey: getTarnAccountHoldersQueryKey(),
  queryFn: async (): Promise<TarnAccountHolderLists> => {
    const { selfServiceList } = await client.fetchQuery(listSelfServiceAgreementsQueryOptions(api));
    const holders = convertAgreementsToAccountHolders(selfServiceList);
    return { ...holders, all: [...holders.companies, ...holders.private] };
  },
});

export const useTarnAccountHolders = <Data = TarnAccountHolderLists>(
  options?: QueryAccessorOptions<TarnAccountHolderLists, Data>,
) => useQuery({ ...tarnAccountHoldersQueryOptions(useApi(), queryClient), ...options });

/** For routines. */
export const fetchTarnAccountHolders = async (): Promise<TarnAccountHolderLists> => {
  const clients = getVyxApi();
  return queryClient.fetchQuery(tarnAccountHoldersQueryOptions(clients.api, queryClient));
};
