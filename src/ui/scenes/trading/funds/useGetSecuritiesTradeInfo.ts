import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { tradableSEFundsAccounts } from '~/api/queries/custody/tradableSEFundsAccounts';
import { getTradeInformationQueryOptions } from '~/api/queries/custody/useTradeInformation';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { FundTradeMode, type TradedFund } from '../shared/FundTradeMode';
import { filterTradeInformationWithNoFundQuantity, type SecurityTradeInfo } from './fundTradeRules';

/** Where the funds can be traded. One without a usable custody account is missing from the answer. */
export const useGetSecuritiesTradeInfo = (
  securities: readonly TradedFund[],
  fundTradeMode: FundTradeMode,
) => {
  const api = useApi();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const keys = securities.map(({ securityCombinedKey }) => securityCombinedKey);

  const fetchTradeInfo = async (): Promise<SecurityTradeInfo> => {
    const answers = await Promise.all(
      keys.map((securityCombinedKey) =>
        queryClient.fetchQuery(
          getTradeInformationQueryOptions(api, { agreements, securityCombinedKey }),
        ),
      ),
    );
    const usable = tradableSEFundsAccounts(answers.flat());
    const entries =
      fundTradeMode === FundTradeMode.SELL
        ? filterTradeInformationWithNoFundQuantity(usable)
        : usable;
    return Object.fromEntries(
      keys.flatMap((key) => {
        const ofFund = entries.filter(({ securityCombinedKey }) => securityCombinedKey === key);
        return ofFund.length > 0 ? [[key, ofFund]] : [];
      }),
    );
  };
  return useQuery({
    queryKey: ['useGetSecuritiesTradeInfo', fundTradeMode, keys, agreements],
    queryFn: fetchTradeInfo,
    gcTime: 0,
  });
};
