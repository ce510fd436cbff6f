import type { ListCustomerAccountsResponse, TarnAccount } from '~/api/types/accounts';

/** By its list of owners, an account is told from those at other banks. */
export const readAccountList = ({ accountList }: ListCustomerAccountsResponse): TarnAccount[] =>
  accountList?.map((account) => ({ ...account, ownerList: account.ownerList ?? [] })) ?? [];
