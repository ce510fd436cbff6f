/*
 * Lists payments file operations as a query, cached by payload.
 */
import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { ListPaymentsFilesOperationsPayload } from '~/api/types/paymentsFiles';

export const listPaymentsFilesOperationsQueryCategory = 'listPaymentsFilesOperations';

/** The files whose payments wait for the customer's approval. */
export const useListPaymentsFilesOperations = (payload: ListPaymentsFilesOperationsPayload) => {
  const api = useApi();
  return useQuery({
    queryKey: [listPaymentsFilesOperationsQueryCategory, payload],
    // With a stale time of zero, a cached list is shown at once but fetched again when a component
    // mounts.
    queryFn: () => api.listPaymentsFilesOperations(payload),
    staleTime: 0,
  });
};
