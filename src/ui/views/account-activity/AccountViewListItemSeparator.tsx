import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ACCOUNT_VIEW_ITEM_SEPARATOR_HEIGHT } from './accountViewMeasures';

const Line = ({ inset }: { inset: number }) => (
  <View
    style={[
      styles.line,
      { marginHorizontal: inset, backgroundColor: colorScheme.foregroundColors.dark.shade1 },
    ]}
  />
);

export const AccountViewListItemSeparator = () => <Line inset={15} />;

/** Between rows that are being selected, whose colour reaches from edge to edge. */
export const AccountViewListItemSeparatorBulkSelector = () => <Line inset={0} />;

const styles = StyleSheet.create({
  line: {
    height: ACCOUNT_VIEW_ITEM_SEPARATOR_HEIGHT,
    // Lies on the row above it: long lists overlook that a row has grown by a point, and cover it.
    marginTop: -ACCOUNT_VIEW_ITEM_SEPARATOR_HEIGHT,
  },
});
