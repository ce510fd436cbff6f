import { useTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { useSelector } from '~/base/appStoreHooks';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import {
  type AvailableAgreement,
  findSelectedEntry,
  getAvailableAgreements,
  getCompanySelectorEntries,
} from './companySelectorEntries';
import { companySelectorSelector } from './companySelectorReducer';

/** Agreements of the kind that the customer acts for; none while that is not known yet. */
export const useAvailableAgreements = (): readonly AvailableAgreement[] => {
  const { data } = useTarnAccountHolders();
  const selected = useSelector(companySelectorSelector.selectedAccountHolders);
  const { customerName } = useSelector(customerSettingsSelector.customerSettings);
  return data
    ? getAvailableAgreements(
        data,
        findSelectedEntry(getCompanySelectorEntries(data, customerName), selected),
      )
    : [];
};
