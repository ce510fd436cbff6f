import type { ViewEInvoiceResponse } from '~/api/types/eInvoices';
import type { WebDocument } from '../viewer/documentContent';

/** Swedish e-invoices are asked for with a certificate and a ticket, Norwegian ones lie open. */
export const parseViewEInvoiceResponse = ({
  eInvoiceSeUrl,
  eInvoiceNoUrl,
}: ViewEInvoiceResponse): WebDocument => {
  if (eInvoiceSeUrl) {
    const { url, certificate, ticket } = eInvoiceSeUrl;
    return {
      url,
      payload: [
        { key: 'cert', value: certificate },
        { key: 'ticket', value: ticket },
      ],
    };
  }
  if (eInvoiceNoUrl) {
    return eInvoiceNoUrl;
  }
  throw new Error('Only eInvoice SE and NO are supported');
};
