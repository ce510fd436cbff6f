import { Country } from '~/api/types/Country';
import type {
  EInvoice,
  EInvoiceSe,
  GetEInvoiceResponse,
  GetEInvoicesPayload,
  GetEInvoicesResponse,
} from '~/api/types/eInvoices';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import { type DemoEInvoice, getEInvoices, removeEInvoice } from '~/mocks/customer/eInvoices';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

const toNorwegian = ({ sender, giroData, ...eInvoice }: DemoEInvoice): EInvoice => ({
  ...eInvoice,
  issuer: { name: sender },
  creditAccountNumber: giroData.giroNumber,
  kid: giroData.kid,
  eFakturaReference: sender,
});

const toSwedish = ({ sender, ...eInvoice }: DemoEInvoice): EInvoiceSe => ({
  ...eInvoice,
  senderName: sender,
  referenceText: sender,
});

export const listEInvoices: MakeReply = () =>
  replyFromRequest(({ agreements }: GetEInvoicesPayload): GetEInvoicesResponse => {
    const eInvoices = getEInvoices().filter(({ agreementCombinedKey }) =>
      agreements.includes(agreementCombinedKey),
    );
    return getDemoCountry() === Country.NO
      ? { eInvoicesNo: eInvoices.map(toNorwegian) }
      : { eInvoicesSe: eInvoices.map(toSwedish) };
  });

export const getEInvoice: MakeReply = () =>
  replyFromRequest((_, request): GetEInvoiceResponse => {
    const id = readFromUrl(request, 'GET_E_INVOICE', '[E_INVOICE_ID]');
    const eInvoice = getEInvoices().find(({ eInvoiceId }) => eInvoiceId === id);
    if (!eInvoice) {
      throw { statusCode: 404 };
    }
    return getDemoCountry() === Country.NO
      ? { eInvoice: toNorwegian(eInvoice) }
      : { eInvoiceSe: toSwedish(eInvoice) };
  });

export const deleteEInvoice: MakeReply = () =>
  replyFromRequest((_, request) => {
    removeEInvoice(readFromUrl(request, 'DELETE_E_INVOICE', '[E_INVOICE_ID]'));
    return {};
  });
