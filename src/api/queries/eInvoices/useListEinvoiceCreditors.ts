import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { EinvoiceCreditor } from '~/api/types/eInvoices';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly agreementCombinedKey: string };

export const listEinvoiceCreditorsQueryCategory = 'listEinvoiceCreditors';

export const getListEinvoiceCreditorsQueryKey = (payload?: Payload) => [
  listEinvoiceCreditorsQueryCategory,
  payload,
];

export const getListEinvoiceCreditorsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getListEinvoiceCreditorsQueryKey(payload),
  queryFn: () => api.listEinvoiceCreditors(assertExists(payload, 'Expected payload')),
  enabled: payload !== undefined,
});

/** Who sends e-invoices to a Norwegian customer, those that they have blocked included. */
export const useListEinvoiceCreditors = (
  payload?: Payload,
  options?: QueryAccessorOptions<readonly EinvoiceCreditor[]>,
) => useQuery({ ...getListEinvoiceCreditorsQueryOptions(useApi(), payload), ...options });
