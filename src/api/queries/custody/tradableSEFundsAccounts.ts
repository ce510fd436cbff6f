import { CustodyAccountTypeId, type TradeInformation } from '~/api/types/custody';

const fundAccountTypes: readonly (CustodyAccountTypeId | undefined)[] = [
  CustodyAccountTypeId.FUND,
  CustodyAccountTypeId.IP,
  CustodyAccountTypeId.ISK,
];

/** The custody accounts from which Swedish funds can be traded. */
export const tradableSEFundsAccounts = (accounts: readonly TradeInformation[] = []) =>
  accounts.filter(({ accountTypeId }) => fundAccountTypes.includes(accountTypeId));
