import { useState } from 'react';
import type { TransactionSearchArguments } from '~/api/types/transactions';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import {
  SEARCH_WHEEL_NUMBER_OF_MONTH,
  type SearchMonth,
  useSearchDateWheelMonthOptions,
} from './useSearchDateWheelMonthOptions';

/** The search of an account's bookings: a text, and one month. */
export const useAccountSearchProps = (onOpenSearch: () => void) => {
  const { searchDateWheelOptions, initialSearchDateWheelOption } = useSearchDateWheelMonthOptions(
    SEARCH_WHEEL_NUMBER_OF_MONTH,
  );
  const [chosenMonth, setChosenMonth] = useState<SearchMonth>();
  const searchInputProps = useSearchProps({
    enabledSearchFeature: useSitecoreFeatureFlag(SitecoreFeatureFlagName.TRANSACTION_FILTER),
    toggleSearchEnabled: true,
    onOpenSearch,
    onCloseSearch: () => setChosenMonth(undefined),
  });

  const { active, searchQuery } = searchInputProps;
  const { dateFrom, dateTo } = chosenMonth ?? initialSearchDateWheelOption;
  const searchArguments: TransactionSearchArguments = active
    ? { searchString: searchQuery, fromDate: dateFrom, toDate: dateTo }
    : {};
  return {
    searchInputProps,
    searchArguments,
    searchDateWheelOptions,
    onSearchDateWheelChange: setChosenMonth,
  };
};
