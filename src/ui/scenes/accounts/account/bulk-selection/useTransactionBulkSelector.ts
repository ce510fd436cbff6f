import { useState } from 'react';
import { useIntl } from '~/content/formatting/useIntl';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { type SelectableActivity, type SelectedRow, selectRow, sumSelection } from './sumSelection';

type Options = SelectableActivity & { nationalCurrencyCode: string };

/** Several rows of an account at once: which ones, and what they come to. */
export const useTransactionBulkSelector = ({ nationalCurrencyCode, ...activity }: Options) => {
  const { formatCurrency } = useIntl();
  const arePaymentsEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS);
  const [isActive, setIsActive] = useState(false);
  const [selectedRows, setSelectedRows] = useState<readonly SelectedRow[]>([]);

  const { currencyCode } = activity;
  const totalTransactionSum = sumSelection(selectedRows);
  const clearBulkSelector = () => setSelectedRows([]);
  const closeTransactionBulkSelector = () => {
    setIsActive(false);
    clearBulkSelector();
  };
  return {
    transactionBulkSelectorActive: isActive,
    openTransactionBulkSelector: () =>
      isActive ? closeTransactionBulkSelector() : setIsActive(true),
    closeTransactionBulkSelector,
    clearBulkSelector,
    onTransactionBulkSelectionChange: (key: string, isSelected: boolean) =>
      setSelectedRows((rows) => {
        const others = rows.filter((row) => row.key !== key);
        if (!isSelected) {
          return others;
        }
        return others.length < rows.length ? rows : [...rows, selectRow(key, activity)];
      }),
    selectedTransactions: selectedRows.map(({ key }) => key),
    totalNumberSelected: selectedRows.length,
    totalTransactionSum,
    totalTransactionSumFormatted:
      totalTransactionSum === undefined ? '-' : formatCurrency(totalTransactionSum, currencyCode),
    /** The payment form begins in the national currency. */
    transferSumEnabled: arePaymentsEnabled && currencyCode === nationalCurrencyCode,
  };
};

export type TransactionBulkSelector = ReturnType<typeof useTransactionBulkSelector>;
