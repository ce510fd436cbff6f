import { StyleSheet, View } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { LoanRepaymentListItem } from '~/ui/views/account-activity/AccountListSection';
import { ActivityItemContent } from '~/ui/views/account-activity/ActivityItemContent';
import { ACCOUNT_VIEW_ITEM_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';

/** The next repayment of a loan account. */
export const FutureLoanPaymentItemTarn = ({ item }: { item: LoanRepaymentListItem }) => (
  <View
    accessible
    accessibilityLabel={item.accessibilityLabelFormatted}
    style={[styles.row, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
  >
    <ActivityItemContent item={item} leading={<BadgeIcon size="tiny" />} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: ACCOUNT_VIEW_ITEM_HEIGHT,
    paddingHorizontal: 15,
  },
});
