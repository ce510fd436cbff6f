import { StyleSheet, View } from 'react-native';
import { Checkbox } from '~/ui/components/list-boxes/Checkbox';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';

type Props = {
  account: DashboardAccount;
  isChosen: boolean;
  disabled?: boolean;
  onPress: (account: DashboardAccount) => void;
};

/** Puts an account on the home screen, and takes it away. */
export const AccountCheckbox = ({ account, isChosen, disabled, onPress }: Props) => (
  <View style={styles.column}>
    <Checkbox
      value={isChosen}
      disabled={disabled}
      accessibilityLabel={account.accountName}
      onPress={() => onPress(account)}
      style={styles.box}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { width: 52, alignItems: 'center', justifyContent: 'center' },
  box: { width: 28, height: 28 },
});
