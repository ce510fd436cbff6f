import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { CheckboxView } from '~/ui/components/list-boxes/Checkbox';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { CombinedPostingOptions } from '~/ui/scenes/transactions/shared/useActivityItemPressHandler';
import type { FuturePaymentListItem } from '~/ui/views/account-activity/AccountListSection';
import { ActivityItemContent } from '~/ui/views/account-activity/ActivityItemContent';
import { ACCOUNT_VIEW_ITEM_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';
import type { BulkSelectionProps } from './BulkSelection';

type Props = BulkSelectionProps & {
  item: FuturePaymentListItem;
  onPress: (futurePaymentCombinedKey: string, options: CombinedPostingOptions) => void;
  onContextMenuPress: (item: FuturePaymentListItem) => unknown;
  onLongPress: (futurePaymentCombinedKey: string) => void;
};

const MENU_BUTTON_WIDTH = 40;
const { futurePaymentItem } = obtainFunctionalTestElements(SceneType.ACCOUNT);

const getCombinedPostingOptions = (item: FuturePaymentListItem): CombinedPostingOptions => ({
  isCombinedPosting: item.isCombinedPosting,
  bookingDate: item.bookingDate,
  incoming: item.incoming,
  futurePaymentCombinedKey: item.futurePaymentCombinedKey,
  transactionText: item.textFormatted,
  combinedTransactionAmount: item.amountFormatted,
});

const Badge = ({ item }: { item: FuturePaymentListItem }) =>
  item.isCombinedPosting ? (
    <BadgeIcon size="tiny" icon80Name="stack" />
  ) : (
    <BadgeImage size="tiny" source={{ uri: item.iconUrl }} />
  );

export const FuturePaymentItemTarn = ({
  item,
  onPress,
  onContextMenuPress,
  onLongPress,
  transactionBulkSelectionActive,
  selected,
  onTransactionBulkSelectionChange,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { futurePaymentCombinedKey } = item;
  const press = useSinglePress(() =>
    transactionBulkSelectionActive
      ? onTransactionBulkSelectionChange(futurePaymentCombinedKey, !selected)
      : onPress(futurePaymentCombinedKey, getCombinedPostingOptions(item)),
  );
  const hasMenu = item.showContextMenu && !transactionBulkSelectionActive;
  const isSelected = transactionBulkSelectionActive && selected;
  const { mute1, mute2 } = colorScheme.mutedColors;
  return (
    <View
      testID={futurePaymentItem}
      style={[styles.row, { backgroundColor: (isSelected ? mute2 : mute1).bg.color }]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={item.accessibilityLabelFormatted}
        {...(transactionBulkSelectionActive && toAriaState({ selected }))}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={press}
        onLongPress={() => onLongPress(futurePaymentCombinedKey)}
        style={[styles.touchable, !transactionBulkSelectionActive && styles.besideMenu]}
      >
        <ActivityItemContent
          item={item}
          leading={
            transactionBulkSelectionActive ? (
              <CheckboxView value={selected} />
            ) : (
              <Badge item={item} />
            )
          }
        />
      </TouchableOpacity>
      {hasMenu && (
        <ScreenReaderConditional.Off>
          <IconN80Button
            name="threeDotsVertical"
            accessibilityLabel={`${generalLabels.contextMenuHeader}, ${item.textFormatted}`}
            onPress={() => onContextMenuPress(item)}
            style={styles.menu}
          />
        </ScreenReaderConditional.Off>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: ACCOUNT_VIEW_ITEM_HEIGHT },
  touchable: { flex: 1, paddingHorizontal: 15 },
  // Also in rows without one, so that all amounts are in line.
  besideMenu: { paddingRight: MENU_BUTTON_WIDTH },
  menu: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: MENU_BUTTON_WIDTH,
    height: ACCOUNT_VIEW_ITEM_HEIGHT,
  },
});
