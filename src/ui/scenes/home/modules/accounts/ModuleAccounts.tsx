import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import type { DashboardModuleProps } from '~/ui/scenes/home/modules/DashboardModule';
import { MissingAccounts } from '~/ui/views/accounts/MissingAccounts';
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
    <View style={styles.slot}>
      <FadeGroup show={dashboardAccounts.length > 0} durationIn={300} softMount style={styles.slot}>
        <ModuleAccountsView
          animatedValue={animatedValue}
          height={height}
          accounts={dashboardAccounts}
          totalNumberOfModules={totalNumberOfModules}
        />
      </FadeGroup>
      {dashboardAccounts.length === 0 && (
        <View style={styles.missing}>
          <MissingAccounts fg={colorScheme.commonColors.dashboard.fg} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  slot: { flex: 1 },
  missing: { ...StyleSheet.absoluteFill, paddingTop: '20%' },
});
