import { Country } from '~/api/types/Country';
import {
  type EInvoice,
  EInvoiceDocumentType,
  EInvoicePermission,
  EInvoiceStatus,
} from '~/api/types/eInvoices';
import type { GiroData } from '~/api/types/giro';
import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { money } from '~/mocks/stubs/kit/amounts';
import { type DemoCountry, getDemoCountry } from './demoCountry';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import { getReceivers } from './receivers';

/** An e-invoice, before a country gives it its own form. */
export type DemoEInvoice = Pick<
  EInvoice,
  | 'eInvoiceId'
  | 'agreementCombinedKey'
  | 'dueDate'
  | 'amount'
  | 'status'
  | 'permissions'
  | 'documentType'
> & { readonly sender: string; readonly giroData: GiroData };

const countries: readonly DemoCountry[] = [Country.NO, Country.SE];

export const hasEInvoices = () => countries.includes(getDemoCountry());

type Bill = readonly [
  sender: string,
  amount: number,
  daysAhead: number,
  documentType?: EInvoiceDocumentType,
];

const createEInvoices = (): DemoEInvoice[] => {
  if (!hasEInvoices()) {
    return [];
  }
  const { creditors, currency } = getDemoCustomer();
  const bills: readonly Bill[] = [
    [creditors.electricity, 1284.6, -1],
    [creditors.phone, 449, 5],
    [creditors.insurance, 2310, 12],
    ...(getDemoCountry() === Country.NO
      ? [[creditors.gym, 299, 18, EInvoiceDocumentType.EFAKTURA_AVTALEGIRO] as const]
      : []),
  ];
  return bills.map(([sender, total, daysAhead, documentType], index) => {
    const receiver = getReceivers().find(({ name }) => name === sender);
    return {
      eInvoiceId: String(4_071_826_410 + 17 * index),
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
      sender,
      giroData: assertExists(receiver?.giroPayment, 'Expected a creditor of the demo').giroData,
      dueDate: toDateTimeString(dateUtc().add(daysAhead, 'day').valueOf()),
      amount: money(total, currency),
      status: EInvoiceStatus.UNPAID,
      documentType,
      // What an agreement pays, the customer only looks at.
      permissions: documentType ? [EInvoicePermission.VIEW] : Object.values(EInvoicePermission),
    };
  });
};

/** What the customer has not paid yet. */
export const getEInvoices = keep(createEInvoices);

export const removeEInvoice = (eInvoiceId: string | undefined) => {
  const eInvoices = getEInvoices();
  const index = eInvoices.findIndex((eInvoice) => eInvoice.eInvoiceId === eInvoiceId);
  if (index >= 0) {
    eInvoices.splice(index, 1);
  }
};
