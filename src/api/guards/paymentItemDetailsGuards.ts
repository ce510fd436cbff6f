import {
  type GiroSystemTypeSE,
  type GiroTypeDK,
  PaymentItemDetailsType,
  PaymentItemSource,
  RequestForTransferType,
} from '~/api/types/enums';
import type {
  BsItemDetails,
  EInvoicePaymentItemDetails,
  EInvoiceSwedenPaymentItemDetails,
  ForeignTransferPaymentItemDetails,
  GiroPaymentPaymentItemDetails,
  MoneyTransferPaymentItemDetails,
  PayFromAccountAbroadPaymentItemDetails,
  PaymentItemDetails,
  TakeHomeFromAccountAbroadPaymentItemDetails,
} from '~/api/types/paymentItems';
import { isGiroSystemTypeSE, isGiroTypeDK } from './giroGuards';
import { hasKey, hasValue } from './plainValueGuards';

type FromSource<Source extends PaymentItemSource> = PaymentItemDetails & {
  readonly itemSource: Source;
};

type WithGiroType<Type> = GiroPaymentPaymentItemDetails & {
  readonly item: { readonly giroPayment: { readonly giroData: { readonly giroType: Type } } };
};

const isOfType = (details: PaymentItemDetails, type: PaymentItemDetailsType, part: string) =>
  hasKey(details.item, 'type') && details.item.type === type && hasValue(details.item, part);

export const isEInvoicePaymentItemDetails = (
  details: PaymentItemDetails,
): details is EInvoicePaymentItemDetails =>
  details.itemSource === PaymentItemSource.EFAKTURA && hasValue(details.item, 'eInvoice');

export const isEInvoiceSwedenPaymentItemDetails = (
  details: PaymentItemDetails,
): details is EInvoiceSwedenPaymentItemDetails =>
  details.itemSource === PaymentItemSource.EFAKTURASWEDEN && hasValue(details.item, 'eInvoiceSe');

export const isEInvoicePaymentSwedenItemDetails = isEInvoiceSwedenPaymentItemDetails;

export const isScanPayPaymentItemDetails = (
  details: PaymentItemDetails,
): details is FromSource<typeof PaymentItemSource.SCAN_PAY> =>
  details.itemSource === PaymentItemSource.SCAN_PAY;

export const isRejectedPaymentDetails = (
  details: PaymentItemDetails,
): details is FromSource<typeof PaymentItemSource.REJECTED_PAYMENT> =>
  details.itemSource === PaymentItemSource.REJECTED_PAYMENT;

export const isRequestForTransferPaymentItemDetails = (
  details: PaymentItemDetails,
): details is
  | PayFromAccountAbroadPaymentItemDetails
  | TakeHomeFromAccountAbroadPaymentItemDetails =>
  details.itemSource === PaymentItemSource.REQUEST_FOR_TRANSFER;

export const isBsItemDetails = (details: PaymentItemDetails): details is BsItemDetails =>
  details.itemSource === PaymentItemSource.PAYMENT_AGREEMENT &&
  (hasKey(details.item, 'pbsCreditorName') || hasKey(details.item, 'bsAgreementNumber'));

export const isPayFromAccountAbroadPaymentItemDetails = (
  details: PaymentItemDetails,
): details is PayFromAccountAbroadPaymentItemDetails =>
  isRequestForTransferPaymentItemDetails(details) &&
  details.item.requestForTransferType === RequestForTransferType.PAY_FROM_ABROAD;

export const isTakeHomeFromAccountAbroadPaymentItemDetails = (
  details: PaymentItemDetails,
): details is TakeHomeFromAccountAbroadPaymentItemDetails =>
  isRequestForTransferPaymentItemDetails(details) &&
  details.item.requestForTransferType === RequestForTransferType.TAKE_HOME_FROM_ABROAD;

export const isMoneyTransferPaymentItemDetails = (
  details: PaymentItemDetails,
): details is MoneyTransferPaymentItemDetails =>
  isOfType(details, PaymentItemDetailsType.MONEY_TRANSFER, 'moneyTransfer');

export const isGiroPaymentPaymentItemDetails = (
  details: PaymentItemDetails,
): details is GiroPaymentPaymentItemDetails =>
  isOfType(details, PaymentItemDetailsType.GIRO_PAYMENT, 'giroPayment');

export const isForeignTransferPaymentItemDetails = (
  details: PaymentItemDetails,
): details is ForeignTransferPaymentItemDetails =>
  isOfType(details, PaymentItemDetailsType.FOREIGN_TRANSFER, 'foreignTransfer');

export const isGiroPaymentDenmarkPaymentItemDetails = (
  details: GiroPaymentPaymentItemDetails,
): details is WithGiroType<GiroTypeDK> => isGiroTypeDK(details.item.giroPayment.giroData.giroType);

export const isGiroPaymentSwedenPaymentItemDetails = (
  details: GiroPaymentPaymentItemDetails,
): details is WithGiroType<GiroSystemTypeSE> =>
  isGiroSystemTypeSE(details.item.giroPayment.giroData.giroType);

/** Holds for the giro payments of every country: ask for Denmark and Sweden first. */
export const isGiroPaymentNorwayPaymentItemDetails = (
  details: GiroPaymentPaymentItemDetails,
): boolean => !hasKey(details.item, 'giroType');
