import { type QueryKey, useMutation, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  OngoingDueDiligenceStatusResponse,
  SkipOngoingDueDiligencePayload,
} from '~/api/types/dueDiligence';

export const ongoingDueDiligenceStatusQueryCategory = 'ongoingDueDiligenceStatus';

export const getOngoingDueDiligenceStatusQueryKey = (): QueryKey => [
  ongoingDueDiligenceStatusQueryCategory,
];

export const getOngoingDueDiligenceStatusQueryOptions = (api: VyxApi) => ({
  queryKey: getOngoingDueDiligenceStatusQueryKey(),
  queryFn: () => api.getOngoingDueDiligenceStatus(),
});

/** For routines; the screen that follows finds the answer in the cache. */
export const fetchOngoingDueDiligenceStatusQuery = (
  api: VyxApi,
): Promise<OngoingDueDiligenceStatusResponse> =>
  queryClient.fetchQuery(getOngoingDueDiligenceStatusQueryOptions(api));

export const invalidateOngoingDueDiligenceStatus = () =>
  queryClient.invalidateQueries({ queryKey: getOngoingDueDiligenceStatusQueryKey() });

export const useOngoingDueDiligenceStatus = (
  options?: QueryAccessorOptions<OngoingDueDiligenceStatusResponse>,
) => useQuery({ ...getOngoingDueDiligenceStatusQueryOptions(useApi()), ...options });

export const useSkipOngoingDueDiligence = (
  options?: MutationAccessorOptions<unknown, SkipOngoingDueDiligencePayload>,
) => {
  const api = useApi();
  return useMutation<unknown, Error, SkipOngoingDueDiligencePayload>({
    mutationFn: (payload) => api.skipOngoingDueDiligence(payload),
    onSuccess: invalidateOngoingDueDiligenceStatus,
    ...options,
  });
};
