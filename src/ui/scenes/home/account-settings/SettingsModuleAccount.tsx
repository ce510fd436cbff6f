import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { List } from '~/ui/components/scroll/List';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { getSlotLayoutProps } from '~/ui/scenes/home/modules/accounts/accountSlots';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';
import { DashboardModuleSizes, getModuleSize } from '~/ui/scenes/home/modules/DashboardModule';
import { useDashboardModuleLayout } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { AccountModuleSettingItem } from './AccountModuleSettingItem';
import { SectionTitle, SectionTitleWithCounter } from './SectionTitle';
import { SettingsModuleAccountSlots } from './SettingsModuleAccountSlots';

type Props = {
  availableAccounts: readonly DashboardAccount[];
  /** Why some are missing. */
  error?: Error | null;
  /** In the order in which the home screen shows them. */
  currentDashboardAccounts: readonly DashboardAccount[];
  onAccountSelectionChange: (accounts: readonly DashboardAccount[]) => void;
};

type HeaderProps = {
  accounts: readonly DashboardAccount[];
  numberOfSlots: number;
  hasMoreAccounts: boolean;
  onRemove: (account: DashboardAccount) => void;
  onReorder: (accounts: readonly DashboardAccount[]) => void;
};

const ListHeader = ({
  accounts,
  numberOfSlots,
  hasMoreAccounts,
  onRemove,
  onReorder,
}: HeaderProps) => {
  const { labels } = useLabelProvider<'dashboardAccountsHeader' | 'availableAccountsHeader'>(
    SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
  );
  return (
    <View style={styles.header}>
      <SectionTitleWithCounter
        text={labels.dashboardAccountsHeader}
        numberOfAccounts={accounts.length}
        numberOfSlots={numberOfSlots}
      />
      <SettingsModuleAccountSlots
        accounts={accounts}
        slotsTotal={numberOfSlots}
        onPress={onRemove}
        updateAccounts={onReorder}
      />
      <FadeGroup show={hasMoreAccounts} durationIn={200} durationOut={300} style={styles.available}>
        <SectionTitle text={labels.availableAccountsHeader} />
      </FadeGroup>
    </View>
  );
};

const getKey = ({ accountCombinedKey }: DashboardAccount) => accountCombinedKey;

/** Lets the customer choose the accounts of the home screen, and their order. */
export const SettingsModuleAccount = ({
  availableAccounts,
  error,
  currentDashboardAccounts: chosen,
  onAccountSelectionChange,
}: Props) => {
  const { cardSizeUni } = useDashboardModuleLayout();
  const { numberOfSlots } = getSlotLayoutProps(
    getModuleSize(cardSizeUni, DashboardModuleSizes.DODRANT),
  );
  const chosenKeys = chosen.map(getKey);
  const otherAccounts = availableAccounts.filter(
    (account) => !chosenKeys.includes(getKey(account)),
  );
  // A window that got smaller may have fewer slots than accounts were chosen for.
  const allSlotsPacked = chosen.length >= numberOfSlots;
  return (
    <List
      data={otherAccounts}
      extraData={allSlotsPacked}
      keyExtractor={getKey}
      ListHeaderComponent={
        <ListHeader
          accounts={chosen}
          numberOfSlots={numberOfSlots}
          hasMoreAccounts={otherAccounts.length > 0}
          onRemove={(removed) =>
            onAccountSelectionChange(
              chosen.filter((account) => getKey(account) !== getKey(removed)),
            )
          }
          onReorder={onAccountSelectionChange}
        />
      }
      renderItem={({ item }) => (
        <AccountModuleSettingItem
          account={item}
          allSlotsPacked={allSlotsPacked}
          onPress={(added) => onAccountSelectionChange([...chosen, added])}
        />
      )}
      ListFooterComponent={
        error && (
          <View style={styles.failure}>
            <FailedListPlaceholder error={error} />
          </View>
        )
      }
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  header: { paddingTop: 20 },
  available: { marginTop: 40 },
  failure: { paddingTop: 40 },
  content: { paddingBottom: 40 },
});
