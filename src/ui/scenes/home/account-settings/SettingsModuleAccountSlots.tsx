import { StyleSheet, View } from 'react-native';
import { ListBoxDragSlot } from '~/ui/components/list-boxes/ListBoxDragSlot';
import { LIST_BOX_DRAG_BOUNDINGBOX_HEIGHT } from '~/ui/components/list-boxes/listBoxMeasures';
import { SortableBoxes } from '~/ui/components/list-boxes/SortableBoxes';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';
import { SettingsModuleAccountMovableItem } from './SettingsModuleAccountMovableItem';

type Props = {
  accounts: readonly DashboardAccount[];
  slotsTotal: number;
  onPress: (account: DashboardAccount) => void;
  /** Called with the accounts in their new order. */
  updateAccounts: (accounts: readonly DashboardAccount[]) => void;
};

/** The places for accounts on the home screen, and the accounts in them. */
export const SettingsModuleAccountSlots = ({
  accounts,
  slotsTotal,
  onPress,
  updateAccounts,
}: Props) => {
  // Given, since the grid is higher until it has measured its boxes.
  const height = Math.max(slotsTotal, accounts.length) * LIST_BOX_DRAG_BOUNDINGBOX_HEIGHT;
  return (
    <View style={{ height }}>
      <View style={styles.slots}>
        {Array.from({ length: slotsTotal }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its position
          <ListBoxDragSlot key={index} />
        ))}
      </View>
      <SortableBoxes
        items={accounts}
        getKey={({ accountCombinedKey }) => accountCombinedKey}
        renderItem={(account, isActive, activeValue) => (
          <SettingsModuleAccountMovableItem {...{ account, onPress, isActive, activeValue }} />
        )}
        onDragEnd={updateAccounts}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  slots: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
