import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { getEInvoicePaymentItemDetailsQueryOptions } from '~/api/queries/eInvoices/getEInvoicePaymentItemDetailsQueryOptions';
import type { EInvoiceSe } from '~/api/types/eInvoices';
import { assertExists } from '~/base/assertExists';

/** The list of e-invoices leaves out what the receiver must be told with the money. */
export const fetchSwedishEInvoice = async (
  api: VyxApi,
  { eInvoiceId }: EInvoiceSe,
): Promise<EInvoiceSe> => {
  const { item } = await queryClient.fetchQuery(
    getEInvoicePaymentItemDetailsQueryOptions(api, { eInvoiceId }),
  );
  return assertExists(
    'eInvoiceSe' in item ? item.eInvoiceSe : undefined,
    'Expected to have eInvoiceSeDetails',
  );
};
