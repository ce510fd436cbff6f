import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { PaperflowEnrollment } from '~/api/types/scanAndPay';

export const paperflowEnrolmentsCategory = 'paperflowEnrolments';

export const getPaperflowEnrolmentsQueryKey = (agreements: readonly string[]): QueryKey => [
  paperflowEnrolmentsCategory,
  agreements,
];

export const paperflowEnrolmentsQueryOptions = (api: VyxApi, agreements: readonly string[]) => ({
  queryKey: getPaperflowEnrolmentsQueryKey(agreements),
  queryFn: () => api.listPaperflowEnrollments(agreements),
});

/** Which of these agreements are registered for scanned bills. */
export const usePaperflowEnrollments = (
  agreements: readonly string[],
  options?: QueryAccessorOptions<readonly PaperflowEnrollment[]>,
) => useQuery({ ...paperflowEnrolmentsQueryOptions(useApi(), agreements), ...options });
