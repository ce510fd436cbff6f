import { StyleSheet, View } from 'react-native';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import {
  LIST_BOX_DRAG_HEIGHT,
  LIST_BOX_STANDARD_PADDING,
} from '~/ui/components/list-boxes/listBoxMeasures';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';
import { AccountCheckbox } from './AccountCheckbox';
import { SettingsModuleAccountItemContent } from './SettingsModuleAccountItemContent';

type Props = {
  account: DashboardAccount;
  /** Nothing can be added. */
  allSlotsPacked: boolean;
  onPress: (account: DashboardAccount) => void;
};

/** An account that is not on the home screen. */
export const AccountModuleSettingItem = ({ account, allSlotsPacked, onPress }: Props) => (
  <ListBoxBackground height={LIST_BOX_DRAG_HEIGHT}>
    <View style={styles.row}>
      <AccountCheckbox
        account={account}
        isChosen={false}
        disabled={allSlotsPacked}
        onPress={onPress}
      />
      <SettingsModuleAccountItemContent account={account} disabled={allSlotsPacked} />
    </View>
  </ListBoxBackground>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', paddingRight: LIST_BOX_STANDARD_PADDING },
});
