import { useState } from 'react';
import { isTarnLoanAccount } from '~/api/guards/accountGuards';
import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { assertExists } from '~/base/assertExists';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { countryToCurrencyCode } from '~/ui/scenes/inputs/shared/countryToCurrencyCode';
import { useTransactionBulkSelector } from './bulk-selection/useTransactionBulkSelector';
import { useTarnAccountData } from './data/useTarnAccountData';
import { useAccountSearchProps } from './search/useAccountSearchProps';

/** All that the account's screen shows and remembers: search, activity, selection. */
export const useAccountActivity = (account: TarnAccount, onOpenSearch: () => void) => {
  const { accountCombinedKey, accountBalance } = account;
  const { labels } = useLabelProvider<'accessibilityHistoricalTransactionsSectionHeader'>();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const isLoanAccount = isTarnLoanAccount(account);
  const { country } = useIntl();
  const nationalCurrencyCode = assertExists(countryToCurrencyCode[country]);
  const hasFutureToggle = !(country === Country.SE && isLoanAccount);
  const [isFuturePaymentsEnabled, setIsFuturePaymentsEnabled] = useState(
    isLoanAccount && hasFutureToggle,
  );

  const search = useAccountSearchProps(() => {
    setIsFuturePaymentsEnabled(false);
    onOpenSearch();
  });
  const data = useTarnAccountData({
    accountCombinedKey,
    isFuturePaymentsEnabled,
    isLoanAccount,
    searchArguments: search.searchArguments,
    isScreenReaderEnabled,
    historicalTransactionsTitle: labels.accessibilityHistoricalTransactionsSectionHeader,
  });
  const bulkSelector = useTransactionBulkSelector({
    transactions: data.allTransactions,
    futurePayments: data.allFuturePayments,
    reservations: data.allTransactionReservations,
    currencyCode: accountBalance?.currencyCode ?? nationalCurrencyCode,
    nationalCurrencyCode,
  });
  const toggleFuturePayments = () => {
    if (isFuturePaymentsEnabled && !data.showFuturePayments && data.isFuturePaymentsMissing) {
      void data.loadFuturePayments();
    } else {
      setIsFuturePaymentsEnabled(!isFuturePaymentsEnabled);
    }
  };
  return {
    search,
    data,
    bulkSelector,
    isLoanAccount,
    hasFutureToggle,
    isFuturePaymentsEnabled,
    toggleFuturePayments,
  };
};

export type AccountActivityState = ReturnType<typeof useAccountActivity>;
