import type { CostType, ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import type { ForeignTransferReceiver } from '~/api/types/receivers';
import { isDefined } from '~/base/helpers/values';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

const getBank = ({ foreignTransfer }: ValidateForeignTransferResponse) =>
  foreignTransfer.recipient?.bank;

/** Such as "Old Bank (BIC/SWIFT: OLDBGB22)"; empty if nobody knows the bank. */
export const getForeignBankNameFormatted = (response: ValidateForeignTransferResponse) => {
  const { name, bicSwift } = getBank(response) ?? {};
  return [name, bicSwift && `(BIC/SWIFT: ${bicSwift})`].filter(Boolean).join(' ');
};

/** Neither the account number nor the customer says which bank it is. */
export const isBankUnknown = (response: ValidateForeignTransferResponse) =>
  !response.rules.isIban && !getBank(response)?.bicSwift;

/**
 * The receiver as the form takes it over; nothing while the bank is missing. An IBAN tells its bank, of
 * other account numbers the customer has to know it, or say that it has no code.
 */
export const getReceiverAccountInputFormValues = <
  Values extends Partial<ForeignTransferFormValues>,
>(
  response: ValidateForeignTransferResponse,
  values: Values,
  isWithoutBic: boolean,
): Values | undefined => {
  const bank = getBank(response);
  if (response.rules.isIban) {
    return bank?.bicSwift ? { ...values, recipient_bank_bicSwift: undefined } : undefined;
  }
  return !bank || isDefined(bank.bicSwift) || isWithoutBic ? values : undefined;
};

/** Typed in place of a saved receiver, another one gets nothing that belongs to the former. */
export const withTypedReceiver = (
  typed: ForeignTransferFormValues,
  former: ForeignTransferFormValues,
): ForeignTransferFormValues => {
  const isOtherAccount = typed.recipient_accountNumber !== former.recipient_accountNumber;
  const isOtherName = typed.receiverName !== former.receiverName;
  return {
    ...typed,
    ...(isOtherAccount && { recipient_bank_countryCode: undefined }),
    ...(isOtherAccount &&
      isOtherName &&
      isDefined(former.receiverId) && {
        recipient_name: undefined,
        recipient_address: undefined,
        recipient_countryCode: undefined,
        recipient_bank_name: undefined,
        recipient_bank_address: undefined,
        recipient_bank_bankCode: undefined,
        messageToPayee: undefined,
        ownText: undefined,
      }),
    // Saved under the former receiver's id, the new one would take that one's place.
    ...(isOtherName && { receiverId: undefined }),
  };
};

/** With the part that the bank puts in front of the typed code. */
export const formatBankCode = (
  bankCode: string | undefined,
  response: ValidateForeignTransferResponse | undefined,
) => {
  const rule = response?.rules.bankCode;
  return bankCode && rule ? `${rule.codeConstantPart ?? ''}${bankCode}` : undefined;
};

/** The transfer, with all that is saved of a receiver. */
export const getReceiverValues = (
  { id, name, foreignTransfer }: ForeignTransferReceiver,
  values: ForeignTransferFormValues,
): ForeignTransferFormValues => ({
  ...values,
  receiverId: id,
  receiverName: name,
  recipient_accountNumber: foreignTransfer.accountNumber,
  recipient_name: foreignTransfer.recipientName,
  recipient_address: foreignTransfer.address,
  recipient_countryCode: foreignTransfer.countryCode,
  recipient_bank_bicSwift: foreignTransfer.bicSwift,
  recipient_bank_name: foreignTransfer.bankName,
  recipient_bank_address: foreignTransfer.bankAddress,
  recipient_bank_bankCode: foreignTransfer.bankCode,
  // It is not saved, and that of another receiver must not stay.
  recipient_bank_countryCode: undefined,
  costType: (foreignTransfer.costType as CostType | undefined) ?? values.costType,
  messageToPayee: foreignTransfer.messageToPayee,
  ownText: foreignTransfer.ownText,
});
