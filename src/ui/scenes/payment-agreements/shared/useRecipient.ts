import { useBankInformation } from '~/api/queries/payments/useBankInformation';
import type { TarnAccount } from '~/api/types/accounts';
import type { RecurringTransferRecipient } from './RecurringTransferRecipient';

type AccountNumbers = { readonly accountNumber?: string; readonly clearingNumber?: string };

/** Who gets a transfer that was ordered earlier: one of the customer's own accounts, or any other with its bank. */
export const useRecipient = (
  accounts: readonly TarnAccount[],
  creditAccount: AccountNumbers | undefined,
) => {
  const { accountNumber = '', clearingNumber = '' } = creditAccount ?? {};
  const ownAccount = accounts.find(
    (account) =>
      account.accountNumber === accountNumber && account.clearingNumber === clearingNumber,
  );
  const isElsewhere = accountNumber !== '' && !ownAccount;
  // Norwegian account numbers may come without it.
  const hasBank = isElsewhere && clearingNumber !== '';
  const { data: bank, error } = useBankInformation(hasBank ? { clearingNumber } : undefined);
  const other: RecurringTransferRecipient = {
    accountNumber,
    accountClearingNumber: clearingNumber,
    bankName: bank?.bankName ?? '',
    userInput: true,
  };
  return {
    recipient: isElsewhere && (bank || !hasBank) ? other : ownAccount,
    error: bank ? undefined : error,
  };
};
