import { StyleSheet, TouchableOpacity } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type {
  CombinedFuturePaymentListItem,
  CombinedPostingListItem,
} from '~/ui/views/account-activity/AccountListSection';
import { ActivityItemContent } from '~/ui/views/account-activity/ActivityItemContent';
import { ACCOUNT_VIEW_ITEM_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';

type Props = {
  item: CombinedFuturePaymentListItem | CombinedPostingListItem;
  /** Missing where the bank has no details. */
  itemKey: string | undefined;
  onPress: (itemKey: string) => void;
  color: string;
  paddingRight: number;
};

const PostingItem = ({ item, itemKey, onPress, color, paddingRight }: Props) => {
  const press = useSinglePress(() => itemKey && onPress(itemKey));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={item.accessibilityLabelFormatted}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={!itemKey}
      onPress={press}
      style={[styles.row, { backgroundColor: color, paddingRight }]}
    >
      <ActivityItemContent item={item} leading={<BadgeIcon size="tiny" icon80Name="stack" />} />
    </TouchableOpacity>
  );
};

type ItemProps<Item> = { item: Item; onPress: (itemKey: string) => void };

/** One payment of a future payment that stands for several. */
export const CombinedFuturePaymentItemTarn = (props: ItemProps<CombinedFuturePaymentListItem>) => (
  <PostingItem
    {...props}
    itemKey={props.item.futurePaymentCombinedKey}
    color={colorScheme.mutedColors.mute2.bg.color}
    paddingRight={40}
  />
);

/** One posting of a booking that stands for several. */
export const CombinedTransactionItemTarn = (props: ItemProps<CombinedPostingListItem>) => (
  <PostingItem
    {...props}
    itemKey={props.item.transactionCombinedKey}
    color={colorScheme.staticColors.white.color}
    paddingRight={20}
  />
);

const styles = StyleSheet.create({
  row: { height: ACCOUNT_VIEW_ITEM_HEIGHT, paddingLeft: 15 },
});
