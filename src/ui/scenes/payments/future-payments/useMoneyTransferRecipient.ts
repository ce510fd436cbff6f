import { useBankInformation } from '~/api/queries/payments/useBankInformation';
import type { TarnAccount } from '~/api/types/accounts';
import type { FutureMoneyTransfer } from '~/api/types/futurePayments';
import type { RecurringTransferRecipient } from '~/ui/scenes/payment-agreements/shared/RecurringTransferRecipient';

type Recipient = { data?: RecurringTransferRecipient; error: unknown };

/** One of the customer's own accounts, or else the numbers with the name of the bank. */
export const useMoneyTransferRecipient = (
  accounts: readonly TarnAccount[],
  transfer: Pick<FutureMoneyTransfer, 'creditAccount'> | undefined,
): Recipient => {
  const { accountNumber = '', clearingNumber = '' } = transfer?.creditAccount ?? {};
  const ownAccount = accounts.find(
    (account) =>
      account.accountNumber === accountNumber && account.clearingNumber === clearingNumber,
  );
  const { data: bank, error } = useBankInformation(
    transfer && !ownAccount ? { clearingNumber } : undefined,
  );
  if (ownAccount || !bank) {
    return { data: ownAccount, error };
  }
  const { bankName } = bank;
  return {
    data: { accountNumber, accountClearingNumber: clearingNumber, bankName, userInput: true },
    error: undefined,
  };
};
