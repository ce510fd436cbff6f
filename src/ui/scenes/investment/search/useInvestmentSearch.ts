import { useState } from 'react';
import { useSecuritySearchV2Results } from '~/api/queries/investment/useSecuritySearchV2Results';
import type { SecurityType } from '~/api/types/securities';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useSearchProps } from '~/ui/components/search/useSearchProps';

export const INVESTMENT_FETCH_AFTER_CHAR_LENGTH = 2;
/** As the bank takes it. */
export const ALL_COUNTRIES: readonly string[] = [''];

/** The search for securities, by text, kind and country. */
export const useInvestmentSearch = () => {
  const [searchCountries, setSearchCountries] = useState(ALL_COUNTRIES);
  const [searchSecurityType, setSearchSecurityType] = useState<SecurityType>();
  const searchInputProps = useSearchProps({
    inputPositionBelowHeader: true,
    enabledSearchFeature: !useSitecoreFeatureFlag(SitecoreFeatureFlagName.SAXO_INVESTMENT),
    onCloseSearch: () => {
      setSearchCountries(ALL_COUNTRIES);
      setSearchSecurityType(undefined);
    },
  });
  const { active, searchQuery } = searchInputProps;
  const isWanted = active && searchQuery.length > INVESTMENT_FETCH_AFTER_CHAR_LENGTH;
  const { data, error, isLoading } = useSecuritySearchV2Results(
    isWanted
      ? {
          search: searchQuery,
          isTradable: true,
          CountryCodes: searchCountries,
          securityType: searchSecurityType,
        }
      : undefined,
  );
  return {
    searchInputProps,
    searchCountries,
    onSearchCountriesChange: setSearchCountries,
    searchSecurityType,
    onSearchSecurityTypeChange: setSearchSecurityType,
    searchResults: data,
    searchError: data ? null : error,
    searchIsFetching: isLoading,
  };
};
