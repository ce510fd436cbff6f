import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { CapsuleScrollContent } from '~/ui/components/tabs/CapsuleScrollContent';
import { TabScrollScreen } from '~/ui/components/tabs/TabScrollScreen';
import { useCapsuleScrollProps } from '~/ui/components/tabs/useCapsuleScrollProps';
import { MortgageLoansList } from '~/ui/scenes/loans/shared/MortgageLoansList';
import { AccountOverview } from '../account-overview/AccountOverview';
import { FinancialOverviewHeader } from './FinancialOverviewHeader';
import { FINANCE_OVERVIEW_TABS_RADIUS, FinancialOverviewTabs } from './FinancialOverviewTabs';

const AccountsAndMortgages = () => {
  const { labels } = useLabelProvider<'accountOverviewTabLabel' | 'mortgageLoansTabLabel'>();
  const { width } = useSafeAreaFrame();
  const [tabProps, contentProps] = useCapsuleScrollProps();
  const tabs = [labels.accountOverviewTabLabel, labels.mortgageLoansTabLabel];
  return (
    <FinancialOverviewHeader tabs={tabs}>
      <CapsuleScrollContent {...contentProps} width={width} style={styles.fill}>
        <TabScrollScreen>
          <View style={styles.page} testID="accountListElement">
            <AccountOverview />
          </View>
        </TabScrollScreen>
        <TabScrollScreen>
          <View style={styles.page} testID="mortgageListElement">
            <MortgageLoansList />
          </View>
        </TabScrollScreen>
      </CapsuleScrollContent>
      <FinancialOverviewTabs {...tabProps} tabs={tabs} width={width} />
    </FinancialOverviewHeader>
  );
};

export const FinanceOverview = () => {
  const hasAccounts = useSitecoreFeatureFlag(SitecoreFeatureFlagName.ACCOUNT_OVERVIEW);
  const hasMortgages = useSitecoreFeatureFlag(SitecoreFeatureFlagName.MORTGAGE_OVERVIEW);
  if (hasAccounts && hasMortgages) {
    return <AccountsAndMortgages />;
  }
  return (
    <FinancialOverviewHeader>
      {hasAccounts ? <AccountOverview /> : <MortgageLoansList />}
    </FinancialOverviewHeader>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, paddingTop: FINANCE_OVERVIEW_TABS_RADIUS },
});
