/*
 * Fetches the sectors as a cached query. The request takes no payload, so all users of the hook
 * share one cache entry.
 */
import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListAutogiroSectorsResponse } from '~/api/types/paymentAgreements';

/**
 * The value has a capital G, unlike the constant's name: match keys through the constant.
 */
export const autogiroSectorsQueryCategory = 'autoGiroSectors';

export const getAutogiroSectorsQueryKey = () => [autogiroSectorsQueryCategory];

/** The lines of business by which creditors are searched. */
export const useAutogiroSectors = (options?: QueryAccessorOptions<ListAutogiroSectorsResponse>) => {
  const api = useApi();
  return useQuery({
    queryKey: getAutogiroSectorsQueryKey(),
    queryFn: () => api.listAutogiroSectors(),
    ...options,
  });
};
