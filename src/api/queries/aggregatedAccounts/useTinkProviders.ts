import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import {
  type ListTinkProvidersAnswer,
  type ListTinkProvidersPayload,
  type ListTinkProvidersResponse,
  TinkCredentialType,
  type TinkProvider,
  type TinkProviderAccessType,
} from '~/api/types/tink';

export const tinkProvidersQueryCategory = 'tinkProviders';

type TinkProvidersParameters = ListTinkProvidersPayload & {
  readonly accessTypes?: readonly TinkProviderAccessType[];
};

const supportedCredentialTypes: readonly TinkCredentialType[] = [
  TinkCredentialType.PASSWORD,
  TinkCredentialType.THIRD_PARTY_APP,
  TinkCredentialType.MOBILE_BANKID,
];

export const filterUnsupportedProviders = (providers: readonly TinkProvider[]) =>
  providers.filter(({ credentialsType }) => supportedCredentialTypes.includes(credentialsType));

export const filterEnabledProviders = (
  providers: readonly TinkProvider[],
  accessTypes: readonly TinkProviderAccessType[],
) => providers.filter(({ accessType }) => accessTypes.includes(accessType));

export const getTinkProvidersQueryKey = (parameters?: TinkProvidersParameters): QueryKey => [
  tinkProvidersQueryCategory,
  parameters,
];

export const getTinkProvidersQueryOptions = (
  parameters: TinkProvidersParameters | undefined,
  api: VyxApi,
) => ({
  queryKey: getTinkProvidersQueryKey(parameters),
  queryFn: async (): Promise<ListTinkProvidersResponse> => {
    const answer = await api.listTinkProviders<ListTinkProvidersAnswer>(parameters);
    const providers = (answer.providers ?? []).map(({ fields = [], ...provider }) => ({
      ...provider,
      fields,
    }));
    const accessTypes = parameters?.accessTypes;
    return {
      providers: filterUnsupportedProviders(
        accessTypes ? filterEnabledProviders(providers, accessTypes) : providers,
      ),
    };
  },
});

export const useTinkProviders = (
  parameters?: TinkProvidersParameters,
  options?: QueryAccessorOptions<ListTinkProvidersResponse>,
) =>
  useQuery({
    ...getTinkProvidersQueryOptions(parameters, useApi()),
    ...options,
    enabled: Boolean(parameters),
  });
