import { useQuery } from '@tanstack/react-query';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { useApi } from '~/api/provider/useApi';
import type {
  EInvoiceSeCreditorConnection,
  ListEInvoiceSeAgreementCreditorsResponse,
} from '~/api/types/eInvoices';
import { keepComplete } from './keepComplete';

export const listEInvoiceSeAgreementCreditorsQueryCategory = 'listEInvoiceSeAgreementCreditors';

export const getListEInvoiceSeAgreementCreditorsQueryKey = (agreementCombinedKey: string) => [
  listEInvoiceSeAgreementCreditorsQueryCategory,
  { agreementCombinedKey },
];

const selectConnections = ({ creditorConnections }: ListEInvoiceSeAgreementCreditorsResponse) =>
  keepComplete<EInvoiceSeCreditorConnection>(creditorConnections, [
    'senderName',
    'availableActions',
    'payerNumber',
    'refGiroNumber',
    'status',
  ]);

/** Who sends e-invoices to an account holder. */
export const useListEInvoiceSeAgreementCreditors = (agreementCombinedKey: string) => {
  const api = useApi();
  return useQuery({
    queryKey: getListEInvoiceSeAgreementCreditorsQueryKey(agreementCombinedKey),
    queryFn: async (): Promise<ListEInvoiceSeAgreementCreditorsResponse> => {
      try {
        return await api.listEInvoiceSeAgreementCreditors({ agreementCombinedKey });
      } catch (error) {
        // After the last one is gone, the bank no longer knows the list.
        if (error instanceof VyxApiError && error.statusCode === 404) {
          return { creditorConnections: [] };
        }
        throw error;
      }
    },
    select: selectConnections,
  });
};
