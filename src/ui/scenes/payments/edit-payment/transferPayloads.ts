import type { BankAccountNumber } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import type { DateString } from '~/api/types/dates';
import type {
  ForeignTransferItem,
  MoneyTransferItem,
  ScanPayVoucher,
} from '~/api/types/paymentItems';
import type { DKDomesticFormValues } from '../danish/DKDomesticFormValues';
import type { ForeignTransferFormValues } from '../foreign/ForeignTransferFormValues';
import { PaymentDomesticTransferType } from '../shared/PaymentDomesticTransferType';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import type { KeptFields } from './KeptFields';

/** The bank of a payment abroad and all before it can have to be filled in anew. */
const LAST_FOREIGN_PANEL_TO_OPEN = 4;

const fromOutbox = (
  { externalReferences, outboxCombinedKey }: PaymentPayload,
  voucher?: ScanPayVoucher,
): PaymentPayload => ({
  payloadType: PaymentPayloadType.NORMAL,
  externalReferences,
  outboxCombinedKey,
  voucher,
});

/** A whole Norwegian account number begins with it: the bank needn't tell it, too. */
const getClearingNumber = (account: BankAccountNumber | undefined, country: Country) =>
  account?.clearingNumber ||
  (country === Country.NO ? account?.accountNumber?.match(/^(\d{4})\d{7}$/)?.[1] : undefined);

export const createMoneyTransferPayload = (
  { moneyTransfer }: MoneyTransferItem,
  country: Country,
  /** Empty if nobody knows the bank days; the customer then has to choose. */
  transferDate: Date | undefined,
  voucher?: ScanPayVoucher,
): PaymentPayload => ({
  ...fromOutbox(moneyTransfer, voucher),
  ...(country === Country.NO
    ? { type: PaymentTransferType.INTERNAL_NO }
    : {
        type: PaymentTransferType.DOMESTIC,
        domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
      }),
  values: {
    amount: moneyTransfer.amount,
    // The form starts in the national currency, which a key without a value would replace.
    ...(moneyTransfer.currencyCode && { currencyCode: moneyTransfer.currencyCode }),
    receiverId: moneyTransfer.receiverId,
    transactionNoteReceiver: moneyTransfer.transactionNoteReceiver,
    transactionNoteSender: moneyTransfer.transactionNoteSender,
    longAdvisText: moneyTransfer.longAdvisText,
    endToEndReference: moneyTransfer.endToEndReference,
    creditorReference: moneyTransfer.creditorReference,
    transferDate,
    accountNumber: moneyTransfer.creditAccount?.accountNumber,
    clearingNumber: getClearingNumber(moneyTransfer.creditAccount, country),
    moneyTransferPaymentSpeed: moneyTransfer.paymentSpeedOptions,
    accountFrom: moneyTransfer.accountCombinedKey,
  } satisfies KeptFields<DKDomesticFormValues, 'name' | 'currencyCode'>,
});

export const createForeignTransferPayload = (
  { foreignTransfer }: ForeignTransferItem,
  transferDate: DateString,
  voucher?: ScanPayVoucher,
): PaymentPayload => {
  const { recipient } = foreignTransfer;
  const bank = recipient?.bank;
  return {
    ...fromOutbox(foreignTransfer, voucher),
    type: PaymentTransferType.FOREIGN,
    requestInitialPanelIndex: LAST_FOREIGN_PANEL_TO_OPEN,
    values: {
      transferDate,
      amount: foreignTransfer.amount,
      ...(foreignTransfer.currencyCode && { currencyCode: foreignTransfer.currencyCode }),
      receiverName: foreignTransfer.receiverName,
      receiverId: foreignTransfer.receiverId,
      clearingCode: foreignTransfer.clearingCode,
      transferPriority: foreignTransfer.transferPriority,
      paymentCode: foreignTransfer.paymentCode,
      paymentCodeMessage: foreignTransfer.paymentCodeMessage,
      ownText: foreignTransfer.ownText,
      costType: foreignTransfer.costType,
      messageToPayee: foreignTransfer.messageToPayee,
      recipient_accountNumber: recipient?.accountNumber,
      recipient_address: recipient?.address,
      recipient_name: recipient?.name,
      recipient_countryCode: recipient?.countryCode,
      recipient_bank_name: bank?.name,
      recipient_bank_address: bank?.address,
      recipient_bank_bankCode: bank?.bankCode,
      recipient_bank_countryCode: bank?.countryCode,
      recipient_bank_bicSwift: bank?.bicSwift || undefined,
      accountFrom: foreignTransfer.debitor,
    } satisfies KeptFields<ForeignTransferFormValues, 'currencyCode'>,
  };
};
