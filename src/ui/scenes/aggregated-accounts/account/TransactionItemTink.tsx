import { StyleSheet, TouchableOpacity } from 'react-native';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { TinkTransactionListItem } from '~/ui/views/account-activity/AccountListSection';
import { ActivityItemContent } from '~/ui/views/account-activity/ActivityItemContent';
import { ACCOUNT_VIEW_ITEM_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';

type Props = {
  item: TinkTransactionListItem;
  onPress: (transactionCombinedKey: string) => void;
};

/** A transaction at another bank. */
export const TransactionItemTink = ({ item, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={item.accessibilityLabelFormatted}
    activeOpacity={ACTIVE_OPACITY_SUBTLE}
    onPress={useSinglePress(() => onPress(item.transactionCombinedKey))}
    style={styles.row}
  >
    <ActivityItemContent item={item} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: ACCOUNT_VIEW_ITEM_HEIGHT,
    paddingHorizontal: 15,
    backgroundColor: colorScheme.staticColors.white.color,
  },
});
