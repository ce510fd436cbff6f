import type { BankAccountNumber } from '~/api/types/accounts';
import type { I18n } from './i18n';

/** Nothing for an account of which a part is missing: banks leave out what they don't know. */
export const formatCompleteAccount = (
  { formatAccountAndClearingNumber }: I18n,
  account: Partial<BankAccountNumber> | undefined,
) =>
  account?.accountNumber && account.clearingNumber
    ? formatAccountAndClearingNumber(account.accountNumber, account.clearingNumber)
    : undefined;
