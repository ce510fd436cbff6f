import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { EInvoiceSeCreditor, ListEInvoiceSeCreditorsResponse } from '~/api/types/eInvoices';
import { keepComplete } from './keepComplete';

const selectCreditors = ({ creditors }: ListEInvoiceSeCreditorsResponse) =>
  keepComplete<EInvoiceSeCreditor>(creditors, ['senderName', 'refGiroNumber']);

/** Everybody who can send e-invoices. */
export const useListEInvoiceSeCreditors = () => {
  const api = useApi();
  return useQuery({
    queryKey: ['listEInvoiceSeCreditors'],
    queryFn: () => api.listEInvoiceSeCreditors(),
    select: selectCreditors,
  });
};
