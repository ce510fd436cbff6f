import { type QueryClient, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import type { TinkCredential, TinkProvider } from '~/api/types/tink';
import { assertIsDefined } from '~/base/errors/errors';
import { getTinkCredentialQueryOptions } from './useTinkCredentials';
import { getTinkProvidersQueryOptions } from './useTinkProviders';

export const tinkAccountHoldersQueryCategory = 'tinkAccountHolders';

export const convertTinkCredentialToAccountHolder = (
  credential: TinkCredential,
  providers: readonly TinkProvider[],
): TinkAccountHolder => {
  assertIsDefined(credential.id, 'Expected credential to have ID');
  const associatedProvider = providers.find(({ name }) => name === credential.providerName);
  return {
    id: credential.id,
    name: associatedProvider?.displayName ?? credential.providerName,
    type: AccountHolderType.TINK,
    credential,
    associatedProvider,
  };
};

export const tinkAccountHoldersQueryOptions = (api: VyxApi, client: QueryClient) => ({
  queryKey: [tinkAccountHoldersQueryCategory],
  queryFn: async () => {
    const [credentials, { providers }] = await Promise.all([
      client.fetchQuery(getTinkCredentialQueryOptions(api)),
      client.fetchQuery(getTinkProvidersQueryOptions({}, api)),
    ]);
    return credentials.map((credential) =>
      convertTinkCredentialToAccountHolder(credential, providers),
    );
  },
});

/** The customer's connections to other banks. */
export const useTinkAccountHolders = (options?: QueryAccessorOptions<TinkAccountHolder[]>) =>
  useQuery({ ...tinkAccountHoldersQueryOptions(useApi(), queryClient), ...options });
