import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { EInvoiceViewRequest, ViewEInvoiceResponse } from '~/api/types/eInvoices';
import { assertExists } from '~/base/assertExists';

export const eInvoiceQueryCategory = 'eInvoice';

export const getEInvoiceQueryKey = (request?: EInvoiceViewRequest): QueryKey => [
  eInvoiceQueryCategory,
  request,
];

/** Where an e-invoice can be seen. The answer holds a ticket, and is never kept. */
export const useEInvoice = (
  request?: EInvoiceViewRequest,
  options?: QueryAccessorOptions<ViewEInvoiceResponse>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getEInvoiceQueryKey(request),
    queryFn: () =>
      api.viewEInvoice(assertExists(request, 'Expected payload to exist in eInvoice query')),
    enabled: request !== undefined,
    staleTime: 0,
    gcTime: 0,
    ...options,
  });
};
