import { useSelector } from 'react-redux';
import { useAccountsAllowedToOrderCards } from '~/api/queries/cards/cardOrderQueries';
import { useHasRole } from '~/api/queries/users/useHasRole';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { Role } from '~/api/types/users';
import { BankProductCategory } from '~/content/dataContext/BankProduct';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { useBankProducts } from '../shared/useBankProducts';

type LabelKey =
  'missingRoleDisclaimerText' | 'noAccountsDisclaimerText' | 'noCardProductsDisclaimerText';

/** Whether the customer can order a card at all, and to which of their own accounts. */
export const useOrderRequirements = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const accountHolders = useSelector(companySelectorSelector.selectedOwnAccountHolders);
  const agreementCombinedKeys = accountHolders.map((holder) => holder.selfServiceAgreement);
  const role = useHasRole(Role.PRODUCT_CREATE, agreementCombinedKeys);
  const allowedQuery = useAccountsAllowedToOrderCards({ agreementCombinedKeys });
  const { tarnAccounts = [], isLoading: areAccountsLoading } = useAccounts();
  const { isLoading: isUserLoading } = useUserInformation();
  const hasProducts = useBankProducts(BankProductCategory.CARD).length > 0;

  const allowedAccounts = allowedQuery.data?.accounts ?? [];
  const allowedKeys = new Set(allowedAccounts.map((account) => account.accountCombinedKey));

  const getObstacle = () => {
    if (!role.hasRole) {
      return labels.missingRoleDisclaimerText;
    }
    if (allowedAccounts.length === 0) {
      return labels.noAccountsDisclaimerText;
    }
    return hasProducts ? undefined : labels.noCardProductsDisclaimerText;
  };

  return {
    isLoading: role.isLoading || allowedQuery.isLoading || areAccountsLoading || isUserLoading,
    /** What the bank didn't tell is no obstacle of the customer's. */
    error: role.error ?? (allowedQuery.data ? null : allowedQuery.error),
    obstacle: getObstacle(),
    accountHolders,
    disabledAccounts: tarnAccounts
      .map((account) => account.accountCombinedKey)
      .filter((key) => !allowedKeys.has(key)),
  };
};
