import type { TradeInformation } from '~/api/types/custody';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import type { FundTradeValues } from './fundTradeRules';

/** What pays for the funds: a bank account, or the custody account's own money. */
export const useCurrentDebitAccountValues = (
  { transferFromBankAccount, accountCombinedKey }: FundTradeValues,
  custody?: TradeInformation,
) => {
  const { account: bankAccount } = useTarnAccount(accountCombinedKey ?? '');
  if (transferFromBankAccount === false) {
    return {
      accountName: custody?.accountName,
      currencyCode: custody?.availableBalance?.currencyCode,
      balanceDisposable: custody?.availableBalance?.amount,
    };
  }
  return {
    accountName: bankAccount?.accountName,
    currencyCode: bankAccount?.accountBalance?.currencyCode,
    balanceDisposable: bankAccount?.accountBalance?.balanceDisposable,
  };
};
