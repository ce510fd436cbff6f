import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { springConfig } from '~/ui/components/animation/springConfig';
import { ListBoxDragSlot } from '~/ui/components/list-boxes/ListBoxDragSlot';
import { LIST_BOX_DRAG_BOUNDINGBOX_HEIGHT } from '~/ui/components/list-boxes/listBoxMeasures';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';
import { SettingsModuleAccountMovableItem } from './SettingsModuleAccountMovableItem';

type Props = {
  accounts: readonly DashboardAccount[];
  slotsTotal: number;
  onPress: (account: DashboardAccount) => void;
  /** Called with the accounts in their new order. */
  updateAccounts: (accounts: readonly DashboardAccount[]) => void;
};

const getKey = ({ accountCombinedKey }: DashboardAccount) => accountCombinedKey;

/** The places for accounts on the home screen, and the accounts in them. */
export const SettingsModuleAccountSlots = ({
  accounts,
  slotsTotal,
  onPress,
  updateAccounts,
}: Props) => {
  const [draggedKey, setDraggedKey] = useState<string>();
  const activeValue = useSharedValue(0);
  const lift = (key: string) => {
    setDraggedKey(key);
    activeValue.set(withSpring(1, springConfig()));
  };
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
      <Sortable.Grid
        columns={1}
        data={[...accounts]}
        keyExtractor={getKey}
        customHandle
        dragActivationDelay={0}
        overDrag="vertical"
        overflow="visible"
        hapticsEnabled={false}
        activeItemScale={1}
        inactiveItemOpacity={1}
        activeItemShadowOpacity={0}
        onDragStart={({ key }) => lift(key)}
        onDragEnd={({ data }) => {
          activeValue.set(withSpring(0, springConfig()));
          updateAccounts(data);
        }}
        renderItem={({ item }) => (
          <SettingsModuleAccountMovableItem
            account={item}
            onPress={onPress}
            isActive={getKey(item) === draggedKey}
            activeValue={activeValue}
          />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  slots: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
