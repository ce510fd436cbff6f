import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CommunicationConfiguration } from '~/api/types/messages';

export const communicationConfigurationQueryCategory = 'communicationConfiguration';

export const getCommunicationConfigurationQueryOptions = (api: VyxApi) => ({
  queryKey: [communicationConfigurationQueryCategory],
  queryFn: () => api.getCommunicationConfiguration(),
});

/** What may be attached to a message. */
export const useCommunicationConfiguration = (
  options?: QueryAccessorOptions<CommunicationConfiguration>,
) => useQuery({ ...getCommunicationConfigurationQueryOptions(useApi()), ...options });
