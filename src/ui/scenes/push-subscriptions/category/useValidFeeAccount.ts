import { useGetFeeAccount } from '~/api/queries/messageSubscriptions/useGetFeeAccount';
import { useIntl } from '~/content/formatting/useIntl';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { isValidFeeAccount } from '../subscriptionEvents';

/**
 * The account that is to pay for the bank's messages; nothing when one does already. If that can't be
 * read, one is proposed.
 */
export const useValidFeeAccount = () => {
  const { country } = useIntl();
  const { tarnAccounts } = useAccounts();
  const { data, error } = useGetFeeAccount();
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  return data
    ? undefined
    : tarnAccounts?.find((account) => isValidFeeAccount(account, country))?.accountCombinedKey;
};
