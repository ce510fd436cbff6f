import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useProductAndServicesAvailable } from '~/ui/scenes/menu/shared/useProductAndServicesAvailable';
import type { AccountViewProps } from './AccountViewProps';
import { AccountSearchHeader } from './search/AccountSearchHeader';

type Props = AccountViewProps & { testID?: string };

/** The buttons for search and menu, beside the back button. */
export const AccountTopBar = ({ account, activity, colorPairBrandVariation, testID }: Props) => {
  const { labels } = useLabelProvider<'searchInputPlaceholder'>();
  const { isAvoidOverdraftAvailable } = useProductAndServicesAvailable();
  const { search, bulkSelector, isLoanAccount } = activity;
  return (
    <AccountSearchHeader
      {...search.searchInputProps}
      accountCombinedKey={account.accountCombinedKey}
      accountName={account.accountName}
      isLoanAccount={isLoanAccount}
      avoidOverdraftAvailable={
        account.accountPermissions?.debitAllowed === true && isAvoidOverdraftAvailable
      }
      colorPairBrandVariation={colorPairBrandVariation}
      searchInputPlaceholder={labels.searchInputPlaceholder}
      searchDateWheelOptions={search.searchDateWheelOptions}
      onSearchDateWheelChange={search.onSearchDateWheelChange}
      onOpenTransactionBulkSelector={bulkSelector.openTransactionBulkSelector}
      transactionBulkSelectorActive={bulkSelector.transactionBulkSelectorActive}
      testID={testID}
    />
  );
};
