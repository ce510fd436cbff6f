import { useBankInformation } from '~/api/queries/payments/useBankInformation';
import type { TarnAccount } from '~/api/types/accounts';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import type { RecurringTransferRecipient } from './RecurringTransferRecipient';

type AccountNumbers = { readonly accountNumber?: string; readonly clearingNumber?: string };

/**
 * Who gets a transfer that was ordered earlier: one of the customer's own accounts, or any other with its
 * bank. If nobody can name that, the receiver has to be chosen anew.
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
  const isElsewhere = accountNumber !== '' && !ownAccount;
  // Norwegian account numbers may come without it.
  const hasBank = isElsewhere && clearingNumber !== '';
  const { data: bank, error } = useBankInformation(hasBank ? { clearingNumber } : undefined);
  // Led home, nobody could ever change a transfer to a bank that isn't known.
  useErrorHandler(bank ? undefined : error, NO_ACTION_ERROR_CONFIG);
  if (!isElsewhere) {
    return ownAccount;
  }
  return bank || !hasBank
    ? {
        accountNumber,
        accountClearingNumber: clearingNumber,
        bankName: bank?.bankName ?? '',
        userInput: true,
      }
    : undefined;
};
