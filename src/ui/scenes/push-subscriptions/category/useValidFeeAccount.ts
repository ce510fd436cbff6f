import { useGetFeeAccount } from '~/api/queries/messageSubscriptions/useGetFeeAccount';
import { useIntl } from '~/content/formatting/useIntl';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { isValidFeeAccount } from '../subscriptionEvents';

/** The account that is to pay for the bank's messages; nothing when one does already. */
export const useValidFeeAccount = () => {
  const { country } = useIntl();
  const { tarnAccounts } = useAccounts();
  const { data, error } = useGetFeeAccount();
  useErrorHandler(error);
  return data
    ? undefined
    : tarnAccounts?.find((account) => isValidFeeAccount(account, country))?.accountCombinedKey;
};
