import type { VyxApi } from '~/api/client/VyxApi';
import type { GetEInvoicePayload } from '~/api/types/eInvoices';
import { PaymentItemSource } from '~/api/types/enums';
import type {
  EInvoicePaymentItemDetails,
  EInvoiceSwedenPaymentItemDetails,
} from '~/api/types/paymentItems';

export const getEInvoiceQueryCategory = 'getEInvoice';

/** All that an e-invoice says, in the form in which the bank tells it of other payments. */
export const getEInvoicePaymentItemDetailsQueryOptions = (
  api: VyxApi,
  payload: GetEInvoicePayload,
) => ({
  queryKey: [getEInvoiceQueryCategory, payload],
  queryFn: async (): Promise<EInvoicePaymentItemDetails | EInvoiceSwedenPaymentItemDetails> => {
    const item = await api.getEInvoice(payload);
    return item.eInvoice
      ? { itemSource: PaymentItemSource.EFAKTURA, item }
      : { itemSource: PaymentItemSource.EFAKTURASWEDEN, item };
  },
});
