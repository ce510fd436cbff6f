import type { CustodyAccount } from '~/api/types/custody';

const compareAccounts = (a: CustodyAccount, b: CustodyAccount) => {
  if (a.accountName === b.accountName) {
    return Number.parseInt(a.accountNumber, 10) - Number.parseInt(b.accountNumber, 10);
  }
  return a.accountName > b.accountName ? 1 : -1;
};

/** By name as computers compare texts, then by number. The bank may write null where there are none. */
export const sortCustodyAccounts = (accounts: readonly CustodyAccount[] | null) =>
  [...(accounts ?? [])].sort(compareAccounts);
