import { useSelector } from 'react-redux';
import { useCustodyAccounts } from '~/api/queries/custody/useCustodyAccounts';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';

/** The custody accounts of those for whom the customer acts. */
export const useCustodyAccountsWithAgreements = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useCustodyAccounts(
    { agreements: useSelector(companySelectorSelector.selectedSelfServiceAgreements) },
    { enabled },
  );
