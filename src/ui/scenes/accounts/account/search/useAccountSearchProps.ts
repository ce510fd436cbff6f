import { useState } from 'react';
import type { TransactionSearchArguments } from '~/api/types/transactions';
import { useIntl } from '~/content/formatting/useIntl';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { getSearchMonths, type SearchMonth } from './getSearchMonths';

const NUMBER_OF_MONTHS = 24;

/** The search of an account's bookings: a text, and one month. */
export const useAccountSearchProps = (onOpenSearch: () => void) => {
  const intl = useIntl();
  const [chosenMonth, setChosenMonth] = useState<SearchMonth>();
  const searchInputProps = useSearchProps({
    enabledSearchFeature: useSitecoreFeatureFlag(SitecoreFeatureFlagName.TRANSACTION_FILTER),
    toggleSearchEnabled: true,
    onOpenSearch,
    onCloseSearch: () => setChosenMonth(undefined),
  });

  const { active, searchQuery } = searchInputProps;
  // Few search each account that they open, and naming the months takes a while.
  const searchDateWheelOptions = active ? getSearchMonths(NUMBER_OF_MONTHS, intl) : [];
  const month = chosenMonth ?? searchDateWheelOptions[0];
  const searchArguments: TransactionSearchArguments = active
    ? { searchString: searchQuery, fromDate: month?.dateFrom, toDate: month?.dateTo }
    : {};
  return {
    searchInputProps,
    searchArguments,
    searchDateWheelOptions,
    onSearchDateWheelChange: setChosenMonth,
  };
};
