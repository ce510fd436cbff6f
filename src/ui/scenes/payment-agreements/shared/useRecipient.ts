import { useBankInformation } from '~/api/queries/payments/useBankInformation';
import type { TarnAccount } from '~/api/types/accounts';
import type { RecurringTransferRecipient } from './RecurringTransferRecipient';

type AccountNumbers = { readonly accountNumber?: string; readonly clearingNumber?: string };

/**
 * Who gets a transfer that was ordered earlier: one of the customer's own accounts, or else the numbers.
 * The name of their bank is only shown with them: the transfer can be changed also while nobody knows it.
 */
export const useRecipient = (
  accounts: readonly TarnAccount[],
  creditAccount: AccountNumbers | undefined,
): RecurringTransferRecipient | undefined => {
  const { accountNumber = '', clearingNumber = '' } = creditAccount ?? {};
  const ownAccount = accounts.find(
    (account) =>
      account.accountNumber === accountNumber && account.clearingNumber === clearingNumber,
  );
  const { data: bank } = useBankInformation(
    accountNumber && !ownAccount ? { clearingNumber } : undefined,
  );
  if (ownAccount || !accountNumber) {
    return ownAccount;
  }
  return {
    accountNumber,
    accountClearingNumber: clearingNumber,
    bankName: bank?.bankName ?? '',
    userInput: true,
  };
};
