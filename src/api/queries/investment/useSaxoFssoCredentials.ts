import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SaxoFssoCredentials } from '~/api/types/investmentAgreements';
import { assertExists } from '~/base/assertExists';

export const saxoFssoCredentialsQueryCategory = 'saxoFssoCredentials';

export const getSaxoFssoCredentialsQueryKey = (payload?: {
  readonly url: string;
  readonly user: string;
}): QueryKey => [saxoFssoCredentialsQueryCategory, payload];

export const getSaxoFssoCredentialsQueryOptions = (
  api: VyxApi,
  payload?: { readonly url: string; readonly user: string },
) => ({
  queryKey: getSaxoFssoCredentialsQueryKey(payload),
  queryFn: async () => {
    const credentials = await api.getSaxoFssoCredentials(assertExists(payload, 'Expected payload'));
    assertExists(credentials.access_token, 'Expected a token');
    return credentials;
  },
  enabled: Boolean(payload),
});

/** A new token for the trading platform. */
export const useSaxoFssoCredentials = <Data = SaxoFssoCredentials>(
  payload?: { readonly url: string; readonly user: string },
  options?: QueryAccessorOptions<SaxoFssoCredentials, Data>,
) => useQuery({ ...getSaxoFssoCredentialsQueryOptions(useApi(), payload), ...options });
