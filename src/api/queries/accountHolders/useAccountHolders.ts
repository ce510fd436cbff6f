import { type QueryClient, type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { convertTinkCredentialToAccountHolder } from '~/api/queries/aggregatedAccounts/useTinkAccountHolders';
import { getTinkCredentialQueryOptions } from '~/api/queries/aggregatedAccounts/useTinkCredentials';
import { getTinkProvidersQueryOptions } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  AccountHolder,
  CompanyAccountHolder,
  PrivateAccountHolder,
  TarnAccountHolder,
  TinkAccountHolder,
} from '~/api/types/accountHolders';
import { accountHoldersQueryCategory } from './accountHoldersQueryCategory';
import { convertAgreementsToAccountHolders } from './convertAgreements';
import { listSelfServiceAgreementsQueryOptions } from './useSelfServiceAgreements';

type AccountHoldersPayload = { readonly enableTink: boolean };

export type AccountHolderLists = {
  readonly companies: readonly CompanyAccountHolder[];
  readonly private: readonly PrivateAccountHolder[];
  readonly tink: readonly TinkAccountHolder[];
  readonly all: readonly AccountHolder[];
  readonly allTarn: readonly TarnAccountHolder[];
};

export const accountHoldersQueryKey = (payload?: AccountHoldersPayload): QueryKey => [
  accountHoldersQueryCategory,
  payload,
];

/** An outage at the other banks leaves out their connections, not the customer's own agreements. */
const fetchTinkAccountHolders = async (api: VyxApi, client: QueryClient) => {
  const [credentials, providers] = await Promise.all([
    client.fetchQuery(getTinkCredentialQueryOptions(api)).catch(() => []),
    client.fetchQuery(getTinkProvidersQueryOptions({}, api)).then(
      (reply) => reply.providers,
      () => [],
    ),
  ]);
  return credentials.map((credential) =>
    convertTinkCredentialToAccountHolder(credential, providers),
  );
};

export const getAccountHoldersQueryOptions = (
  payload: AccountHoldersPayload | undefined,
  api: VyxApi,
  client: QueryClient,
) => ({
  queryKey: accountHoldersQueryKey(payload),
  queryFn: async (): Promise<AccountHolderLists> => {
    const [{ selfServiceList }, tink] = await Promise.all([
      client.fetchQuery(listSelfServiceAgreementsQueryOptions(api)),
      payload?.enableTink ? fetchTinkAccountHolders(api, client) : [],
    ]);
    const holders = convertAgreementsToAccountHolders(selfServiceList);
    const allTarn = [...holders.companies, ...holders.private];
    return { ...holders, tink, allTarn, all: [...allTarn, ...tink] };
  },
});

export const useAccountHolders = <Data = AccountHolderLists>(
  payload?: AccountHoldersPayload,
  options?: QueryAccessorOptions<AccountHolderLists, Data>,
) =>
  useQuery({
    ...getAccountHoldersQueryOptions(payload, useApi(), queryClient),
    ...options,
    enabled: Boolean(payload),
  });
