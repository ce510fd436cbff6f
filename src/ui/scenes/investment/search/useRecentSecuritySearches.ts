import type { SecuritySearchResult } from '~/api/types/securities';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';

const KEPT_RESULTS = 5;

/** The securities that the customer opened last, newest first. */
export const useRecentSecuritySearches = () => {
  const { customerSettings, storeCustomerSettings } = useCustomerSettings();
  const { recentSecuritySearchResults } = customerSettings;
  const store = (results: readonly SecuritySearchResult[]) =>
    storeCustomerSettings({ recentSecuritySearchResults: results });
  return {
    recentSecuritySearchResults,
    storeResult: (result: SecuritySearchResult) => {
      const others = recentSecuritySearchResults.filter(
        ({ securityCombinedKey }) => securityCombinedKey !== result.securityCombinedKey,
      );
      return store([result, ...others].slice(0, KEPT_RESULTS));
    },
    removeResult: (result: SecuritySearchResult) =>
      store(recentSecuritySearchResults.filter((entry) => entry !== result)),
  };
};
