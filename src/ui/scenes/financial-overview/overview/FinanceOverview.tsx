import type { ReactNode } from 'react';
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

type PageProps = { isActive: boolean; testID: string; children: ReactNode };

const Page = ({ isActive, testID, children }: PageProps) => (
  <View aria-hidden={!isActive} style={styles.page} testID={testID}>
    {children}
  </View>
);

const AccountsAndMortgages = () => {
  const { labels } = useLabelProvider<'accountOverviewTabLabel' | 'mortgageLoansTabLabel'>();
  const { width } = useSafeAreaFrame();
  const [tabProps, contentProps, activeIndex] = useCapsuleScrollProps();
  const tabs = [labels.accountOverviewTabLabel, labels.mortgageLoansTabLabel];
  return (
    <FinancialOverviewHeader tabs={tabs}>
      <CapsuleScrollContent {...contentProps} width={width} style={styles.fill}>
        <TabScrollScreen>
          <Page isActive={activeIndex === 0} testID="accountListElement">
            <AccountOverview />
          </Page>
        </TabScrollScreen>
        <TabScrollScreen>
          <Page isActive={activeIndex === 1} testID="mortgageListElement">
            <MortgageLoansList />
          </Page>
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
