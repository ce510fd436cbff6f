import type { EInvoice, EInvoiceSe } from '~/api/types/eInvoices';
import { GiroSystemTypeSE } from '~/api/types/enums';
import { assertExists } from '~/base/assertExists';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { PaymentTransferType } from '../shared/PaymentTransferType';

/** What e-invoices say whose giro system is not given. */
export const EInvoiceSwedenUnknownSystemType = { UNKNOWN: 'UNKNOWN' } as const;

const fromInvoice = ({
  agreementCombinedKey,
  eInvoiceId,
}: Pick<EInvoice, 'agreementCombinedKey' | 'eInvoiceId'>): PaymentPayload => ({
  payloadType: PaymentPayloadType.NORMAL,
  agreementCombinedKey,
  eInvoiceId,
  externalReferences: { eFaktura: eInvoiceId },
});

/** Without these two nobody can be paid, and no invoice be marked as paid. */
export const assertIsPayable = ({ creditAccountNumber, agreementCombinedKey }: EInvoice) => {
  assertExists(
    agreementCombinedKey || undefined,
    'NO eFaktura - Expected agreementCombinedKey to be defined',
  );
  return assertExists(
    creditAccountNumber || undefined,
    'NO eFaktura - Expected credit account to be defined',
  );
};

export const createNorwegianEInvoicePayload = (
  eInvoice: EInvoice,
  transferDate: Date | undefined,
  toBankName: string | undefined,
): PaymentPayload => ({
  ...fromInvoice(eInvoice),
  type: PaymentTransferType.EFAKTURA_NO,
  minimumAmount: eInvoice.minimumAmount?.amount?.decimalValue,
  toBankName,
  values: {
    amount: eInvoice.amount.amount?.decimalValue,
    currencyCode: eInvoice.amount.currencyCode,
    transferDate,
    giroNumberNO: eInvoice.creditAccountNumber,
    kid: eInvoice.kid,
  },
});

export const createSwedishEInvoicePayload = (
  eInvoice: EInvoiceSe,
  transferDate: string,
  /** The most that the bank takes as the customer's own note. */
  noteLength: number | undefined,
): PaymentPayload => {
  const { giroNumber, giroType, ocr, advisText } = eInvoice.giroData;
  assertExists(eInvoice.agreementCombinedKey || undefined, 'SE e-invoice without an agreement');
  const isUnknown = String(giroType) === EInvoiceSwedenUnknownSystemType.UNKNOWN;
  return {
    ...fromInvoice(eInvoice),
    type: PaymentTransferType.EFAKTURA_SE,
    values: {
      amount: eInvoice.amount.amount?.decimalValue,
      currencyCode: eInvoice.amount.currencyCode,
      transferDate,
      giroNumber,
      giroType: isUnknown ? GiroSystemTypeSE.BANKGIRO : giroType,
      oCR: ocr || undefined,
      advisText,
      transactionNoteSender: eInvoice.senderName?.slice(0, noteLength),
    },
  };
};
