import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { EInvoiceSeAgreement, ListEInvoiceSeAgreementsResponse } from '~/api/types/eInvoices';
import { keepComplete } from './keepComplete';

export const listEInvoiceSeAgreementsQueryCategory = 'listEInvoiceSeAgreements';

const selectAgreements = ({ agreements }: ListEInvoiceSeAgreementsResponse) =>
  keepComplete<EInvoiceSeAgreement>(agreements, ['agreementCombinedKey', 'hasEfakturaAgreement']);

/** Which account holders get their bills as e-invoices. */
export const useListEInvoiceSeAgreements = (agreements: readonly string[]) => {
  const api = useApi();
  return useQuery({
    queryKey: [listEInvoiceSeAgreementsQueryCategory, { agreements }],
    queryFn: () => api.listEInvoiceSeAgreements({ agreements }),
    select: selectAgreements,
  });
};
