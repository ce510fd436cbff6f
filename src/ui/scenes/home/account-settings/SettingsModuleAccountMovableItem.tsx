/*
 * Puts an account's row into a draggable box with a ticked checkbox as its icon; pressing the
 * checkbox hands the account to onPress.
 */
import type { SharedValue } from 'react-native-reanimated';
import { ListBoxDragView } from '~/ui/components/list-boxes/ListBoxDragView';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';
import { AccountCheckbox } from './AccountCheckbox';
import { SettingsModuleAccountItemContent } from './SettingsModuleAccountItemContent';

type Props = {
  account: DashboardAccount;
  onPress: (account: DashboardAccount) => void;
  /**
   * This and the next two props are not read here. They go on to ListBoxDragView with the rest, as
   * would a prop added to this type.
   */
  onDrag?: () => void;
  isActive: boolean;
  activeValue: SharedValue<number>;
};

/** An account on the home screen, to be dragged to another place. */
export const SettingsModuleAccountMovableItem = ({ account, onPress, ...dragProps }: Props) => (
  <ListBoxDragView
    {...dragProps}
    renderIcon={() => <AccountCheckbox account={account} isChosen onPress={onPress} />}
  >
    <SettingsModuleAccountItemContent account={account} />
  </ListBoxDragView>
);
