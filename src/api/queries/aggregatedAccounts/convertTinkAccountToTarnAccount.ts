import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import type { RawTinkAccount, TinkAccount } from '~/api/types/tink';

/** Gives an account at another bank the fields that lists read of the bank's own accounts. */
export const convertTinkAccountToTarnAccount = (account: RawTinkAccount): TinkAccount => {
  const balance = getDecimalDescription(account.balance, 2);
  const accountBalance = {
    balance,
    balanceDisposable: balance,
    currencyCode: account.currencyDenominatedBalance.currencyCode,
  };
  return {
    ...account,
    accountCombinedKey: account.id,
    accountName: account.name,
    accountBalance,
    nativeBalance: { ...accountBalance, conversionRate: getDecimalDescription(1, 2) },
  };
};
