/*
 * Fetches the process details of a payments file, cached by payload. The payload is required, so
 * the query starts as soon as the hook is used.
 */
import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { PaymentsFileProcessDetailsPayload } from '~/api/types/paymentsFiles';

/** The payments of one file. */
export const usePaymentsFileProcessDetails = (payload: PaymentsFileProcessDetailsPayload) => {
  const api = useApi();
  return useQuery({
    queryKey: ['paymentsFileProcessDetails', payload],
    queryFn: () => api.paymentsFileProcessDetails(payload),
  });
};
