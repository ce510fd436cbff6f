import { Country } from '~/api/types/Country';
import type {
  ForeignTransfer,
  ForeignTransferError,
  ValidateForeignTransferResponse,
} from '~/api/types/foreignTransfers';
import type { ForeignTransferReceiverPart } from '~/api/types/receivers';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import {
  findBankOfBic,
  findBankOfIban,
  isIban,
  looksLikeIban,
  withoutBlanks,
} from '~/mocks/customer/foreignBanks';
import { getForeignCharge } from '~/mocks/customer/toAccountCurrency';
import { foreignTransferOptions } from '~/mocks/stubs/foreignTransfers/foreignTransferOptions';

/** Countries that ask what money from abroad is for. */
const PURPOSE_COUNTRIES: readonly (string | undefined)[] = ['AE', 'IN'];

const findBank = ({ recipient }: ForeignTransfer) => {
  const accountNumber = withoutBlanks(recipient?.accountNumber);
  if (looksLikeIban(accountNumber)) {
    return isIban(accountNumber) ? findBankOfIban(accountNumber) : undefined;
  }
  return findBankOfBic(withoutBlanks(recipient?.bank?.bicSwift ?? undefined));
};

const findErrors = (
  { amount, messageToPayee, recipient }: ForeignTransfer,
  isBankKnown: boolean,
): ForeignTransferError[] => {
  const accountNumber = withoutBlanks(recipient?.accountNumber);
  const { bicSwift, name, address } = recipient?.bank ?? {};
  const isWrongIban = looksLikeIban(accountNumber) && !isBankKnown;
  const needsBank = accountNumber !== '' && !isBankKnown && !isWrongIban;
  const faults: [isFault: boolean, field: string, code: string][] = [
    [!amount, 'amount', 'AmountRequired'],
    [!accountNumber, 'recipient.accountNumber', 'RecipientAccountNumberRequired'],
    [isWrongIban, 'recipient.accountNumber', 'IbanFormatInvalid'],
    [needsBank && Boolean(bicSwift), 'recipient.bank.bicSwift', 'BicSwiftFormatInvalid'],
    [needsBank && !name, 'recipient.bank.name', 'BankNameRequiredWhenBbanAndNoBicSwift'],
    [
      needsBank && !address?.length,
      'recipient.bank.address',
      'BankAddressRequiredWhenBbanAndNoBicSwift',
    ],
    [!recipient?.name, 'recipient.name', 'RecipientNameRequired'],
    [!recipient?.address?.length, 'recipient.address', 'RecipientAddressRequired'],
    [!recipient?.countryCode, 'recipient.countryCode', 'RecipientCountryCodeRequired'],
    [!messageToPayee, 'messageToPayee', 'MessageToPayeeRequired'],
  ];
  return faults.flatMap(([isFault, field, code]) => (isFault ? [{ field, code }] : []));
};

/** What the bank says of a transfer abroad, and offers for it. */
export const checkForeignTransfer = (
  transfer: ForeignTransfer,
): ValidateForeignTransferResponse & { errors: readonly ForeignTransferError[] } => {
  const { recipient } = transfer;
  const bank = findBank(transfer);
  return {
    foreignTransfer: {
      ...transfer,
      recipient: { ...recipient, bank: { bicSwift: null, ...recipient?.bank, ...bank } },
    },
    options: foreignTransferOptions(),
    errors: findErrors(transfer, bank !== undefined),
    rules: {
      isIban: looksLikeIban(withoutBlanks(recipient?.accountNumber)),
      bankCode: { isEnabled: !bank, codeConstantPart: 'FW' },
      paymentCode: { isEnabled: getDemoCountry() === Country.NO },
      clearingCode: { isEnabled: PURPOSE_COUNTRIES.includes(recipient?.countryCode) },
    },
    ...(transfer.amount && {
      feeEstimate: { totalAmountInAccountCurrency: getForeignCharge(transfer) },
    }),
  };
};

/** What is saved of the receiver, with the bank that was found. */
export const toSavedReceiver = (transfer: ForeignTransfer): ForeignTransferReceiverPart => {
  const { recipient, costType, messageToPayee, ownText } = transfer;
  const { bank } = checkForeignTransfer(transfer).foreignTransfer.recipient ?? {};
  return {
    accountNumber: recipient?.accountNumber ?? '',
    recipientName: recipient?.name ?? '',
    address: recipient?.address ?? [],
    countryCode: recipient?.countryCode,
    bankName: bank?.name ?? '',
    bicSwift: bank?.bicSwift ?? '',
    bankAddress: bank?.address,
    bankCode: bank?.bankCode,
    costType,
    messageToPayee,
    ownText,
  };
};
