import type { CustodyAccount } from '~/api/types/custody';

const compareAccounts = (a: CustodyAccount, b: CustodyAccount) => {
  if (a.accountName === b.accountName) {
    return Number.parseInt(a.accountNumber, 10) - Number.parseInt(b.accountNumber, 10);
  }
  return a.accountName > b.accountName ? 1 : -1;
};

/** By name as computers compare texts, then by number. */
export const sortCustodyAccounts = (accounts: readonly CustodyAccount[]) =>
  [...accounts].sort(compareAccounts);
