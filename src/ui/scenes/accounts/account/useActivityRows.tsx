import { useState } from 'react';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { haptics } from '~/platform/haptics/haptics';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { useActivityItemPressHandler } from '~/ui/scenes/transactions/shared/useActivityItemPressHandler';
import { useIsReconciliationEnabled } from '~/ui/scenes/transactions/shared/useIsReconciliationEnabled';
import { useTransactionContextMenuV2 } from '~/ui/scenes/transactions/shared/useTransactionContextMenuV2';
import type { AccountActivityItem } from '~/ui/views/account-activity/AccountListSection';
import { AccountTransactionType } from '~/ui/views/account-activity/AccountTransactionType';
import type { TransactionBulkSelector } from './bulk-selection/useTransactionBulkSelector';
import { FutureLoanPaymentItemTarn } from './rows/FutureLoanPaymentItemTarn';
import { FuturePaymentItemTarn } from './rows/FuturePaymentItemTarn';
import { TransactionItemTarn } from './rows/TransactionItemTarn';

type Options = {
  accountCombinedKey: string;
  bulkSelector: TransactionBulkSelector;
  reconciliationUpdateRequest: (transactionCombinedKey: string, reconciled: boolean) => void;
};

const useReconciliationMarkers = (isSelecting: boolean) => {
  const isOffered = useSitecoreFeatureFlag(SitecoreFeatureFlagName.RECONCILIATION);
  const isWanted = useIsReconciliationEnabled();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  return isOffered && isWanted && !isSelecting && !isScreenReaderEnabled;
};

/** Draws an activity of the account, with all that can be done from its row. */
export const useActivityRows = ({
  accountCombinedKey,
  bulkSelector,
  reconciliationUpdateRequest,
}: Options) => {
  const { labels } = useLabelProvider<
    | 'reconciliationButtonTitleMark'
    | 'reconciliationButtonTitleUnmark'
    | 'editTransactionTextButtonTitle'
  >();
  const { navigateRequest } = useAppNavigation();
  const { transactionItemPressHandler, futurePaymentItemPressHandler } =
    useActivityItemPressHandler(accountCombinedKey);
  const { onContextMenuPress } = useTransactionContextMenuV2(accountCombinedKey);
  const [selectedSwipeId, setSelectedSwipeId] = useState<string>();
  const {
    transactionBulkSelectorActive,
    openTransactionBulkSelector,
    onTransactionBulkSelectionChange,
    selectedTransactions,
  } = bulkSelector;
  const showReconciliationMarkers = useReconciliationMarkers(transactionBulkSelectorActive);

  const selectByLongPress = (key: string) => {
    if (!transactionBulkSelectorActive) {
      openTransactionBulkSelector();
      haptics.trigger('impactMedium');
    }
    onTransactionBulkSelectionChange(key, true);
  };
  const selection = {
    transactionBulkSelectionActive: transactionBulkSelectorActive,
    onTransactionBulkSelectionChange,
    onLongPress: selectByLongPress,
  };

  return (item: AccountActivityItem) => {
    switch (item.type) {
      case AccountTransactionType.STANDARD:
      case AccountTransactionType.RESERVATION:
        return (
          <TransactionItemTarn
            {...selection}
            item={item}
            selected={selectedTransactions.includes(item.listItemKey)}
            onPress={transactionItemPressHandler}
            showReconciliationMarkers={showReconciliationMarkers}
            reconciliationButtonTitleMark={labels.reconciliationButtonTitleMark}
            reconciliationButtonTitleUnmark={labels.reconciliationButtonTitleUnmark}
            reconciliationUpdateRequest={reconciliationUpdateRequest}
            textEditButtonTitle={labels.editTransactionTextButtonTitle}
            textEditTrigger={(texts) =>
              navigateRequest(MutedSceneProcedures.editTransactionTextScene(texts))
            }
            selectedSwipeId={selectedSwipeId}
            onSelectedSwipeIdChange={setSelectedSwipeId}
          />
        );
      case AccountTransactionType.FUTURE:
        return (
          <FuturePaymentItemTarn
            {...selection}
            item={item}
            selected={selectedTransactions.includes(item.futurePaymentCombinedKey)}
            onPress={futurePaymentItemPressHandler}
            onContextMenuPress={onContextMenuPress}
          />
        );
      case AccountTransactionType.LOAN_NEXT_REPAYMENT:
        return <FutureLoanPaymentItemTarn item={item} />;
      default:
        return null;
    }
  };
};
