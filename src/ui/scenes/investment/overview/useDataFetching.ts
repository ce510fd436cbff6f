import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { custodyAccountsQueryCategory } from '~/api/queries/custody/useCustodyAccounts';
import { useInvestmentAgreements } from '~/api/queries/investment/useInvestmentAgreements';
import { investmentCalendarEventsQueryCategory } from '~/api/queries/investment/useInvestmentCalendarEvents';
import {
  investmentInstantPricesQueryCategory,
  useInvestmentInstantPrices,
} from '~/api/queries/investment/useInvestmentInstantPrices';
import { marketsQueryCategory, useMarkets } from '~/api/queries/investment/useMarkets';
import {
  saxoInvestmentAgreementsQueryCategory,
  useSaxoInvestmentAgreements,
} from '~/api/queries/investment/useSaxoInvestmentAgreements';
import { sortBySelfServiceAgreement } from '~/base/helpers/lists';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { findReadError } from '~/core/errors/findReadError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useErrorPause } from '~/ui/scenes/investment/internal/useErrorPause';
import { useListInvestmentTotalsWithRefetchLogic } from '~/ui/scenes/investment/internal/useListInvestmentTotalsWithRefetchLogic';
import { useCustodyAccountsWithAgreements } from '~/ui/scenes/investment/shared/useCustodyAccountsWithAgreements';

/** After an error these are read anew. */
const forgetLists = () => {
  for (const category of [
    custodyAccountsQueryCategory,
    marketsQueryCategory,
    investmentCalendarEventsQueryCategory,
    saxoInvestmentAgreementsQueryCategory,
    investmentInstantPricesQueryCategory,
  ]) {
    queryClient.removeQueries({ queryKey: [category] });
  }
};

const getAgreement = (item: { readonly agreementCombinedKey: string }) => item.agreementCombinedKey;

/** All that the overview shows, read while it is seen. */
export const useDataFetching = () => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const hasAgreements = useSitecoreFeatureFlag(SitecoreFeatureFlagName.INVESTMENT_AGREEMENTS);
  const hasSaxo = useSitecoreFeatureFlag(SitecoreFeatureFlagName.SAXO_INVESTMENT);
  const hasInstantPrices = useSitecoreFeatureFlag(SitecoreFeatureFlagName.INVESTMENT_INSTANT_PRICE);
  const isFocused = useIsFocused();
  const { isError, errorConfig } = useErrorPause(forgetLists);
  const isActive = isFocused && !isError;

  const custodies = useCustodyAccountsWithAgreements({ enabled: isActive });
  const instantPrices = useInvestmentInstantPrices({ enabled: hasInstantPrices && !isError });
  const investmentAgreements = useInvestmentAgreements(
    { agreements },
    { enabled: hasAgreements && isActive },
  );
  const saxoAgreements = useSaxoInvestmentAgreements(
    { agreements },
    { enabled: hasSaxo && isActive },
  );
  const markets = useMarkets({ enabled: !hasSaxo && isActive });
  const lists = [custodies, instantPrices, investmentAgreements, saxoAgreements, markets];
  // Hidden, the overview stays silent: OK would close the screen that lies over it.
  useErrorHandler(isFocused ? findReadError(lists) : undefined, errorConfig);

  const isSummedUp = {
    saxo: !hasSaxo || saxoAgreements.isFetched,
    agreements: hasSaxo || !hasAgreements || investmentAgreements.isFetched,
  };
  const totals = useListInvestmentTotalsWithRefetchLogic(
    { agreementCombinedKeys: agreements },
    { enabled: isActive && custodies.isFetched && isSummedUp.saxo && isSummedUp.agreements },
  );
  return {
    custodyAccounts: sortBySelfServiceAgreement(agreements, custodies.data ?? [], getAgreement),
    investmentAgreements: investmentAgreements.data ?? [],
    saxoAgreements: sortBySelfServiceAgreement(agreements, saxoAgreements.data ?? [], getAgreement),
    instantPrices: instantPrices.data ?? [],
    markets: markets.data ?? [],
    investmentTotals: totals.data,
    isLoading: lists.some((list) => list.isLoading),
    isError,
    investmentTotalsAreFetching: totals.isFetching,
    custodyAccountsFetching: custodies.isFetching,
  };
};
