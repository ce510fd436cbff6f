import { useSelector } from '~/base/appStoreHooks';
import { companySelectorSelector } from './companySelectorReducer';

/** Of those for whom the customer acts, the ones who have an agreement. */
export const useSelectedTarnAccountHoldersByAgreement = ({
  agreementCombinedKey,
}: {
  readonly agreementCombinedKey: string;
}) =>
  useSelector(companySelectorSelector.selectedTarnAccountHolders).filter(
    ({ selfServiceAgreement }) => selfServiceAgreement === agreementCombinedKey,
  );
