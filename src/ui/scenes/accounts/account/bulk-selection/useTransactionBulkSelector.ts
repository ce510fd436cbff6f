import { useState } from 'react';
import { useIntl } from '~/content/formatting/useIntl';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { type SelectableActivity, sumSelection } from './sumSelection';

type Options = SelectableActivity & { nationalCurrencyCode: string };

/** Several rows of an account at once: which ones, and what they come to. */
export const useTransactionBulkSelector = ({ nationalCurrencyCode, ...activity }: Options) => {
  const { formatCurrency } = useIntl();
  const arePaymentsEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS);
  const [isActive, setIsActive] = useState(false);
  const [selectedKeys, setSelectedKeys] = useState<readonly string[]>([]);

  const { currencyCode } = activity;
  const totalTransactionSum = sumSelection(selectedKeys, activity);
  const clearBulkSelector = () => setSelectedKeys([]);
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
      setSelectedKeys((keys) => {
        const others = keys.filter((each) => each !== key);
        if (!isSelected) {
          return others;
        }
        return keys.includes(key) ? keys : [...others, key];
      }),
    selectedTransactions: selectedKeys,
    totalNumberSelected: selectedKeys.length,
    totalTransactionSum,
    totalTransactionSumFormatted:
      totalTransactionSum === undefined ? '-' : formatCurrency(totalTransactionSum, currencyCode),
    /** The payment form begins in the national currency. */
    transferSumEnabled: arePaymentsEnabled && currencyCode === nationalCurrencyCode,
  };
};

export type TransactionBulkSelector = ReturnType<typeof useTransactionBulkSelector>;
