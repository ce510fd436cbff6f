import type { UpdateAccountSortingPayload } from '~/api/types/accounts';

export const updateAccountOrderResponse = ({ accounts }: UpdateAccountSortingPayload) => ({
  accounts: accounts.map(({ accountCombinedKey }, index) => ({
    accountCombinedKey,
    sortKey: index + 1,
  })),
});
