import type { GiroPaymentItem, ScanPayVoucher } from '~/api/types/paymentItems';
import type { PaymentDKGiroFormValues } from '../danish-giro/PaymentDKGiroFormValues';
import type { PaymentNOExternalFormValues } from '../norwegian/PaymentNOExternalFormValues';
import { PaymentDomesticTransferType } from '../shared/PaymentDomesticTransferType';
import {
  PaymentDKGiroTransferType,
  PaymentSEGiroTransferType,
} from '../shared/PaymentGiroTransferTypes';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import type { PaymentSEGiroFormValues } from '../swedish-giro/PaymentSEGiroFormValues';
import type { KeptFields } from './KeptFields';

type CommonField = 'amount' | 'receiverId' | 'accountFrom';
/** The name is saved with the receiver, and slips are paid in the country's currency. */
type NoSlipField = CommonField | 'name' | 'currencyCode';

const createPayload = (
  { giroPayment }: GiroPaymentItem,
  voucher: ScanPayVoucher | undefined,
  { values, ...form }: PaymentPayload,
): PaymentPayload => ({
  ...form,
  payloadType: PaymentPayloadType.NORMAL,
  externalReferences: giroPayment.externalReferences,
  outboxCombinedKey: giroPayment.outboxCombinedKey,
  voucher,
  values: {
    amount: giroPayment.amount,
    receiverId: giroPayment.receiverId,
    accountFrom: giroPayment.accountCombinedKey,
    ...values,
  } satisfies Record<CommonField, unknown>,
});

export const createDanishGiroPayload = (
  item: GiroPaymentItem,
  transferDate: string,
  voucher?: ScanPayVoucher,
): PaymentPayload => {
  const { giroData, ...payment } = item.giroPayment;
  return createPayload(item, voucher, {
    type: PaymentTransferType.PAYMENT_SLIP,
    paymentDKGiroTransferType: PaymentDKGiroTransferType.USER_INPUT,
    values: {
      transferDate,
      giroType: giroData.giroType,
      creditor: giroData.giroNumber,
      debitor: giroData.ocr,
      giroDkNoteReceiver: giroData.advisText,
      giroDkNoteSender: payment.transactionNoteSender,
      giroDkName: payment.senderNameAndAddress1,
      giroDkAddressLine1: payment.senderNameAndAddress2,
      giroDkAddressLine2: payment.senderNameAndAddress3,
      giroDkPostalCode: payment.senderNameAndAddress4,
      giroDkCity: payment.senderNameAndAddress5,
    } satisfies KeptFields<PaymentDKGiroFormValues, NoSlipField>,
  });
};

export const createSwedishGiroPayload = (
  item: GiroPaymentItem,
  transferDate: string,
  voucher?: ScanPayVoucher,
): PaymentPayload => {
  const { giroData, transactionNoteSender } = item.giroPayment;
  return createPayload(item, voucher, {
    type: PaymentTransferType.PAYMENT_SLIP,
    paymentSEGiroTransferType: PaymentSEGiroTransferType.USER_INPUT,
    values: {
      transferDate,
      transactionNoteSender,
      giroNumber: giroData.giroNumber,
      giroType: giroData.giroType,
      oCR: giroData.ocr,
      advisText: giroData.advisText,
    } satisfies KeptFields<PaymentSEGiroFormValues, NoSlipField>,
  });
};

export const createNorwegianGiroPayload = (
  item: GiroPaymentItem,
  /** Empty if nobody knows the bank days; the customer then has to choose. */
  transferDate: Date | undefined,
  voucher?: ScanPayVoucher,
): PaymentPayload => {
  const { giroData, transactionNoteSender } = item.giroPayment;
  return createPayload(item, voucher, {
    type: PaymentTransferType.EXTERNAL_NO,
    domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
    values: {
      transferDate,
      transactionNoteSender,
      giroNumberNO: giroData.giroNumber,
      kid: giroData.kid,
      advisText: giroData.advisText,
    } satisfies KeptFields<
      PaymentNOExternalFormValues,
      NoSlipField | 'moneyTransferPaymentSpeed' | 'amountLimit'
    >,
  });
};
