import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListEinvoiceAgreementsResponse } from '~/api/types/eInvoices';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly agreements: readonly string[] };

export const listEinvoiceAgreementsQueryCategory = 'listEinvoiceAgreements';

export const getListEinvoiceAgreementsQueryKey = (payload?: Payload) => [
  listEinvoiceAgreementsQueryCategory,
  payload,
];

export const getListEinvoiceAgreementsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getListEinvoiceAgreementsQueryKey(payload),
  queryFn: () => api.listEinvoiceAgreements(assertExists(payload, 'Expected payload')),
  enabled: payload !== undefined,
});

/** Whether a Norwegian customer receives e-invoices, for each of their agreements with the bank. */
export const useListEinvoiceAgreements = (
  payload?: Payload,
  options?: QueryAccessorOptions<ListEinvoiceAgreementsResponse>,
) => useQuery({ ...getListEinvoiceAgreementsQueryOptions(useApi(), payload), ...options });
