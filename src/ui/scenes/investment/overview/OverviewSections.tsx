import { ScrollView, StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import type { Market } from '~/api/types/securities';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureEnabled } from '~/core/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { haptics } from '~/platform/haptics/haptics';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import {
  QUICK_ACCESS_SPACE,
  useDashboardTabBarProps,
} from '~/ui/components/tab-bar/tabBarMeasures';
import { MarketStatsCarousel } from '~/ui/scenes/investment/markets/MarketStatsCarousel';
import { MarketsCard } from '~/ui/scenes/investment/markets/MarketsCard';
import { toSecurityDetailsPayload } from '~/ui/scenes/investment/shared/useSecurityDetailNavigation';
import { InvestBoxCarousel } from './InvestBoxCarousel';
import { CompanyNews } from './sections/CompanyNews';
import { CustodiesMarketValue } from './sections/CustodiesMarketValue';
import { FundEntryButtonSE, GeneralMeetingsButton } from './sections/entryRows';
import { InvestmentInstantPricesHorizontalCardStack } from './sections/InvestmentInstantPricesHorizontalCardStack';
import type { useDataFetching } from './useDataFetching';

type Props = Omit<ReturnType<typeof useDataFetching>, 'isLoading' | 'isError'>;

const Investments = ({
  custodyAccounts,
  investmentAgreements,
  saxoAgreements,
  investmentTotals,
  investmentTotalsAreFetching,
  custodyAccountsFetching,
}: Omit<Props, 'markets' | 'instantPrices'>) => {
  const { labels } = useLabelProvider<'totalMarketValueOfCustodiesLabel'>();
  const { navigateRequest } = useAppNavigation();
  const openSummary = () => {
    haptics.trigger('impactMedium');
    navigateRequest(MutedSceneProcedures.investmentSummaryScene());
  };
  return (
    <View style={styles.section}>
      <InvestBoxCarousel
        {...{ custodyAccounts, investmentAgreements, saxoAgreements }}
        isLoading={custodyAccountsFetching}
      />
      <View style={styles.total}>
        <CustodiesMarketValue
          totalAmount={investmentTotals?.summary?.marketValues?.[0]}
          totalAmountLabel={labels.totalMarketValueOfCustodiesLabel}
          onPress={openSummary}
          loading={investmentTotalsAreFetching}
        />
      </View>
    </View>
  );
};

const Markets = ({ markets }: Pick<Props, 'markets'>) => {
  const { labels } = useLabelProvider<'markedCardTitle'>();
  const { navigateRequest } = useAppNavigation();
  const openMarket = (market: Market) =>
    navigateRequest(
      SceneProcedures.marketDetailsScene({ market, country: market.countryCode }, market.symbol),
    );
  return (
    <>
      <View style={styles.section}>
        <MarketsCard markets={markets} onPress={openMarket} title={labels.markedCardTitle} />
      </View>
      <View style={styles.section}>
        <MarketStatsCarousel
          markets={markets}
          onSecurityPressHandler={(security) =>
            navigateRequest(
              SceneProcedures.securityDetailsScene(toSecurityDetailsPayload(security)),
            )
          }
        />
      </View>
    </>
  );
};

/** The overview below its header. */
export const OverviewSections = ({ markets, instantPrices, ...investments }: Props) => {
  const hasSaxo = useSitecoreFeatureFlag(SitecoreFeatureFlagName.SAXO_INVESTMENT);
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const { custodyAccounts, investmentAgreements, saxoAgreements } = investments;
  const hasInvestments =
    custodyAccounts.length + investmentAgreements.length + saxoAgreements.length > 0;
  return (
    <ScrollView
      contentContainerStyle={[
        styles.content,
        { paddingBottom: tabBarSafeHeight + QUICK_ACCESS_SPACE },
      ]}
    >
      {hasInvestments && <Investments {...investments} />}
      <BankCountry country={Country.SE}>
        <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.INVESTMENT_BUY_SELL}>
          <View style={styles.section}>
            <FundEntryButtonSE />
          </View>
        </SitecoreFeatureEnabled>
      </BankCountry>
      <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.INVESTMENT_INSTANT_PRICE}>
        <View style={styles.section}>
          <InvestmentInstantPricesHorizontalCardStack instantPricesGroups={instantPrices} />
        </View>
      </SitecoreFeatureEnabled>
      {!hasSaxo && markets.length > 0 && <Markets markets={markets} />}
      {!hasSaxo && <CompanyNews />}
      <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.INVESTMENT_GENERAL_MEETINGS}>
        <GeneralMeetingsButton />
      </SitecoreFeatureEnabled>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 20 },
  section: { marginBottom: 25 },
  total: { marginTop: 15 },
});
