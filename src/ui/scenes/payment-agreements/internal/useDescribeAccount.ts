import type { TarnAccount } from '~/api/types/accounts';
import { useIntl } from '~/content/formatting/useIntl';

/** An account in one line of a receipt. */
export const useDescribeAccount = () => {
  const { formatAccountAndClearingNumber } = useIntl();
  return ({ accountName, accountNumber, accountClearingNumber }: TarnAccount) =>
    `${accountName} ${formatAccountAndClearingNumber(accountNumber, accountClearingNumber)}`;
};
