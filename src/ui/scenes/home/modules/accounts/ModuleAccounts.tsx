import { StyleSheet } from 'react-native';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import type { DashboardModuleProps } from '~/ui/scenes/home/modules/DashboardModule';
import { getSlotLayoutProps } from './accountSlots';
import { ModuleAccountsView } from './ModuleAccountsView';
import { useDashboardAccounts } from './useDashboardAccounts';

/** The balances that the customer wants to see first. */
export const ModuleAccounts = ({
  height,
  animatedValue,
  totalNumberOfModules,
}: DashboardModuleProps) => {
  const { dashboardAccounts = [] } = useDashboardAccounts(getSlotLayoutProps(height).numberOfSlots);
  return (
    <FadeGroup show={dashboardAccounts.length > 0} durationIn={300} softMount style={styles.slot}>
      <ModuleAccountsView
        animatedValue={animatedValue}
        height={height}
        accounts={dashboardAccounts}
        totalNumberOfModules={totalNumberOfModules}
      />
    </FadeGroup>
  );
};

const styles = StyleSheet.create({ slot: { flex: 1 } });
