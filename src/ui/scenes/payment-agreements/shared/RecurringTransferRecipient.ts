import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { getWholeAccountNumberNO } from '~/content/formatting/getWholeAccountNumberNO';

/** An account that is known by its numbers only. */
export type RecurringTransferAccountDescriptor = {
  readonly accountNumber: string;
  /** Norwegian account numbers contain it. */
  readonly accountClearingNumber?: string;
  /** Empty if nobody has looked it up. */
  readonly bankName: string;
  readonly userInput: true;
};

/** Whom regular and future transfers go to: an account of the customer's own, or any other. */
export type RecurringTransferRecipient = TarnAccount | RecurringTransferAccountDescriptor;

export const isRecurringTransferAccountDescriptor = (
  recipient: RecurringTransferRecipient,
): recipient is RecurringTransferAccountDescriptor => 'userInput' in recipient;

/** The account number as it is typed, beside the clearing number in all countries but Norway. */
export const getTypedAccountNumber = (
  { accountNumber, accountClearingNumber }: RecurringTransferRecipient,
  country: Country,
) =>
  country === Country.NO
    ? getWholeAccountNumberNO(accountNumber, accountClearingNumber)
    : accountNumber;

/** What the screens are opened with on which a recipient is chosen. */
export type RecipientPayload = {
  readonly recipient?: RecurringTransferRecipient;
  readonly onSelectRecipient: (recipient: RecurringTransferRecipient) => void;
};
