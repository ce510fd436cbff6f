import { viewEInvoiceResponse } from '~/mocks/stubs/scanAndPay/viewerResponses';
import {
  blockEinvoiceCreditor,
  listEinvoiceAgreements,
  listEinvoiceCreditors,
  saveEinvoiceAgreement,
} from '../eFakturaReplies';
import { deleteEInvoice, getEInvoice, listEInvoices } from '../eInvoiceReplies';
import type { MockRoute } from '../MockRoute';
import { fixed } from '../stubReplies';
import {
  createSwedishInvoiceAgreement,
  createSwedishInvoiceSignupLink,
  listSwedishInvoiceAgreements,
  listSwedishInvoiceConnections,
  listSwedishInvoiceCreditors,
  removeSwedishInvoiceAgreement,
  removeSwedishInvoiceCreditor,
} from '../swedishInvoiceReplies';

export const invoicesRoutes: readonly MockRoute[] = [
  ['GET', 'VIEW_E_INVOICE', fixed(() => viewEInvoiceResponse())],
  ['DELETE', 'DELETE_E_INVOICE', deleteEInvoice],
  ['POST', 'GET_E_INVOICES', listEInvoices],
  ['GET', 'GET_E_INVOICE', getEInvoice],
  ['GET', 'CREATE_E_INVOICE_SE_CREDITOR_SIGNUP_LINK', createSwedishInvoiceSignupLink],
  ['GET', 'LIST_E_INVOICE_SE_AGREEMENT_CREDITORS', listSwedishInvoiceConnections],
  ['DELETE', 'REMOVE_E_INVOICE_SE_CREDITOR', removeSwedishInvoiceCreditor],
  ['GET', 'LIST_E_INVOICE_SE_CREDITORS', listSwedishInvoiceCreditors],
  ['POST', 'LIST_E_INVOICE_SE_AGREEMENTS', listSwedishInvoiceAgreements],
  ['POST', 'CREATE_E_INVOICE_SE_AGREEMENT', createSwedishInvoiceAgreement],
  ['DELETE', 'REMOVE_E_INVOICE_SE_AGREEMENT', removeSwedishInvoiceAgreement],
  ['PATCH', 'EINVOICE_CREDITOR_BLOCK', blockEinvoiceCreditor],
  ['PATCH', 'EINVOICE_CREDITOR_UNBLOCK', blockEinvoiceCreditor],
  ['POST', 'LIST_EINVOICE_CREDITORS', listEinvoiceCreditors],
  ['PUT', 'UPDATE_EINVOICE_AGREEMENT', saveEinvoiceAgreement],
  ['POST', 'LIST_EINVOICE_AGREEMENTS', listEinvoiceAgreements],
  ['POST', 'CREATE_EINVOICE_AGREEMENT', saveEinvoiceAgreement],
];
