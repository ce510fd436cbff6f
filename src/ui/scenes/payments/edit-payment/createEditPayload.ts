import { call, select } from 'typed-redux-saga';
import {
  isEInvoicePaymentItemDetails,
  isEInvoiceSwedenPaymentItemDetails,
  isForeignTransferPaymentItemDetails,
  isGiroPaymentDenmarkPaymentItemDetails,
  isGiroPaymentPaymentItemDetails,
  isGiroPaymentSwedenPaymentItemDetails,
  isMoneyTransferPaymentItemDetails,
  isRejectedPaymentDetails,
} from '~/api/guards/paymentItemDetailsGuards';
import { fetchGiroNumberInformationNoQuery } from '~/api/queries/payments/useGiroNumberInformationNo';
import { Country } from '~/api/types/Country';
import type { EInvoice } from '~/api/types/eInvoices';
import { PaymentItemSource } from '~/api/types/enums';
import type {
  GiroPaymentPaymentItemDetails,
  PaymentItemDetails,
  ScanPayVoucher,
} from '~/api/types/paymentItems';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import {
  assertIsPayable,
  createNorwegianEInvoicePayload,
  createSwedishEInvoicePayload,
} from './eInvoicePayloads';
import {
  createDanishGiroPayload,
  createNorwegianGiroPayload,
  createSwedishGiroPayload,
} from './giroPayloads';
import { createForeignTransferPayload, createMoneyTransferPayload } from './transferPayloads';
import {
  getValidForeignTransferDate,
  getValidTransferDate,
  getValidTransferTime,
} from './validTransferDates';

const selectNoteLength = (state: RootState) => {
  const { transactionNoteSender } = dataContextSelector.mandatoryFieldsByType(
    state,
    SceneType.PAYMENT_APPROVE,
  );
  return (
    transactionNoteSender &&
    getValidationRuleLimit(transactionNoteSender.validationRules, ValidationRuleType.MaxLength)
  );
};

function* editGiroPayment(details: GiroPaymentPaymentItemDetails, voucher?: ScanPayVoucher) {
  const { item } = details;
  const { paymentDate } = item.giroPayment;
  if (isGiroPaymentDenmarkPaymentItemDetails(details)) {
    return createDanishGiroPayload(item, yield* getValidTransferTime(paymentDate), voucher);
  }
  if (isGiroPaymentSwedenPaymentItemDetails(details)) {
    return createSwedishGiroPayload(item, yield* getValidTransferTime(paymentDate), voucher);
  }
  // Only Norwegian banks have a form for slips without a type.
  if ((yield* select(dataContextSelector.country)) !== Country.NO) {
    throw new Error('Unknown giro type of a payment to edit');
  }
  return createNorwegianGiroPayload(item, yield* getValidTransferDate(paymentDate), voucher);
}

function* editNorwegianEInvoice(eInvoice: EInvoice) {
  const accountNumber = assertIsPayable(eInvoice);
  const transferDate = yield* getValidTransferDate(eInvoice.dueDate);
  const receiver = yield* call(fetchGiroNumberInformationNoQuery, { accountNumber });
  return createNorwegianEInvoicePayload(
    eInvoice,
    transferDate,
    receiver.accountNumberInformationName,
  );
}

/** What the payment's form is opened with; nothing for what has no form. */
export function* createEditPayload(details: PaymentItemDetails) {
  if (isEInvoiceSwedenPaymentItemDetails(details)) {
    const { eInvoiceSe } = details.item;
    const transferDate = yield* getValidTransferTime(eInvoiceSe.dueDate);
    return createSwedishEInvoicePayload(eInvoiceSe, transferDate, yield* select(selectNoteLength));
  }
  const getVoucher = (item: { readonly voucher?: ScanPayVoucher }) =>
    details.itemSource === PaymentItemSource.SCAN_PAY ? item.voucher : undefined;
  if (isMoneyTransferPaymentItemDetails(details)) {
    const { item } = details;
    const transferDate = yield* getValidTransferDate(item.moneyTransfer.transferDate);
    const country = yield* select(dataContextSelector.country);
    return createMoneyTransferPayload(item, country, transferDate, getVoucher(item));
  }
  if (isGiroPaymentPaymentItemDetails(details)) {
    return yield* editGiroPayment(details, getVoucher(details.item));
  }
  if (isForeignTransferPaymentItemDetails(details)) {
    const { item } = details;
    const transferDate = yield* getValidForeignTransferDate(item.foreignTransfer.transferDate);
    return createForeignTransferPayload(item, transferDate, getVoucher(item));
  }
  if (isRejectedPaymentDetails(details)) {
    throw new Error('RejectedPaymentItemDetails not implemented');
  }
  return isEInvoicePaymentItemDetails(details)
    ? yield* editNorwegianEInvoice(details.item.eInvoice)
    : undefined;
}
