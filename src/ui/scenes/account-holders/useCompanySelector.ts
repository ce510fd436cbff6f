import { useSelector } from 'react-redux';
import {
  type CompanySelectorEntry,
  findSelectedEntry,
  getAvailableAgreements,
  getCompanySelectorEntries,
} from '~/core/accountHolders/companySelectorEntries';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { segmentFromAccountHolders } from '~/core/accountHolders/segmentFromAccountHolders';
import { useAllAccountHolders } from '~/core/accountHolders/useAllAccountHolders';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import { useResetTabNavigation } from './useResetTabNavigation';
import { useSetSelectedAccountHolders } from './useSetSelectedAccountHolders';

/** For whom the customer can act, for whom they do, and how to change it. */
export const useCompanySelector = () => {
  const { data, isLoading, error } = useAllAccountHolders();
  const selectedAccountHolders = useSelector(companySelectorSelector.selectedAccountHolders);
  const { customerName } = useSelector(customerSettingsSelector.customerSettings);
  const setSelectedAccountHolders = useSetSelectedAccountHolders();
  const resetTabNavigation = useResetTabNavigation();

  const selectEntry = async (
    { accountHolders }: CompanySelectorEntry,
    prefetchAccounts = false,
  ) => {
    await setSelectedAccountHolders(accountHolders, prefetchAccounts);
    resetTabNavigation();
  };

  if (!data) {
    return {
      availableAgreements: [],
      companySelectorEntries: [],
      selectedCompanySelectorEntry: undefined,
      selectedAccountHolders: [],
      segment: undefined,
      onCompanySelectorEntryPressHandler: async () => {},
      isLoading,
      error,
    };
  }
  const companySelectorEntries = getCompanySelectorEntries(data, customerName);
  const selectedCompanySelectorEntry = findSelectedEntry(
    companySelectorEntries,
    selectedAccountHolders,
  );
  return {
    availableAgreements: getAvailableAgreements(data, selectedCompanySelectorEntry),
    companySelectorEntries,
    selectedCompanySelectorEntry,
    selectedAccountHolders,
    segment: segmentFromAccountHolders(selectedAccountHolders),
    onCompanySelectorEntryPressHandler: selectEntry,
    isLoading: false,
    error: null,
  };
};
