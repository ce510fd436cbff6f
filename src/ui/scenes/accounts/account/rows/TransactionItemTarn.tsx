import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { CheckboxView } from '~/ui/components/list-boxes/Checkbox';
import { type SwipeAction, SwipeActions } from '~/ui/components/swipe-actions/SwipeActions';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type {
  ReservationListItem,
  TransactionListItem,
} from '~/ui/views/account-activity/AccountListSection';
import { AccountTransactionType } from '~/ui/views/account-activity/AccountTransactionType';
import { ActivityItemContent } from '~/ui/views/account-activity/ActivityItemContent';
import { ACCOUNT_VIEW_ITEM_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';
import type { BulkSelectionProps } from './BulkSelection';
import { MarkerBullet } from './MarkerBullet';

export const TransactionSwipeAction = {
  RECONCILIATION: 'Reconciliation',
  TRANSACTION_TEXT_EDIT: 'TransactionTextEdit',
} as const;
export type TransactionSwipeAction =
  (typeof TransactionSwipeAction)[keyof typeof TransactionSwipeAction];

type Item = TransactionListItem | ReservationListItem;

type Props = BulkSelectionProps & {
  item: Item;
  onPress: (item: Item) => void;
  /** Not called for reservations. */
  onLongPress: (transactionCombinedKey: string) => void;
  showReconciliationMarkers: boolean;
  reconciliationButtonTitleMark: string;
  reconciliationButtonTitleUnmark: string;
  textEditButtonTitle: string;
  reconciliationUpdateRequest: (transactionCombinedKey: string, reconciled: boolean) => void;
  textEditTrigger: (
    texts: Pick<
      TransactionListItem,
      'transactionCombinedKey' | 'customizedText' | 'transactionText'
    >,
  ) => void;
  selectedSwipeId: string | undefined;
  onSelectedSwipeIdChange: (id: string | undefined) => void;
};

const Badge = ({ item }: { item: Item }) => {
  if (item.type === AccountTransactionType.RESERVATION) {
    return <BadgeIcon size="tiny" icon80Name="clockArrow" />;
  }
  return item.isCombinedPosting ? (
    <BadgeIcon size="tiny" icon80Name="stack" />
  ) : (
    <BadgeImage size="tiny" source={{ uri: item.iconUrl }} />
  );
};

/** A booked transaction or a reservation. */
export const TransactionItemTarn = ({
  item,
  onPress,
  onLongPress,
  showReconciliationMarkers,
  reconciliationButtonTitleMark,
  reconciliationButtonTitleUnmark,
  textEditButtonTitle,
  reconciliationUpdateRequest,
  textEditTrigger,
  selectedSwipeId,
  onSelectedSwipeIdChange,
  transactionBulkSelectionActive,
  selected,
  onTransactionBulkSelectionChange,
}: Props) => {
  const booked = item.type === AccountTransactionType.STANDARD ? item : undefined;
  const markTitle = booked?.isReconciled
    ? reconciliationButtonTitleUnmark
    : reconciliationButtonTitleMark;
  const actions: SwipeAction<TransactionSwipeAction>[] = [];
  if (booked && showReconciliationMarkers) {
    actions.push({ key: TransactionSwipeAction.RECONCILIATION, label: markTitle });
  }
  if (booked && !booked.isCombinedPosting) {
    actions.push({ key: TransactionSwipeAction.TRANSACTION_TEXT_EDIT, label: textEditButtonTitle });
  }

  const toggleMark = () => {
    if (booked) {
      reconciliationUpdateRequest(booked.transactionCombinedKey, !booked.isReconciled);
    }
  };
  const runAction = (action: TransactionSwipeAction) => {
    if (action === TransactionSwipeAction.RECONCILIATION) {
      toggleMark();
    } else if (booked) {
      const { transactionCombinedKey, customizedText, transactionText } = booked;
      textEditTrigger({ transactionCombinedKey, customizedText, transactionText });
    }
  };
  const press = useSinglePress(() =>
    transactionBulkSelectionActive
      ? onTransactionBulkSelectionChange(item.listItemKey, !selected)
      : onPress(item),
  );

  const isSelected = transactionBulkSelectionActive && selected;
  const { muteAction2, action } = colorScheme.actionColors;
  return (
    <SwipeActions
      id={item.listItemKey}
      actions={actions}
      onActionTrigger={runAction}
      selectedSwipeId={selectedSwipeId}
      onSelectedSwipeIdChange={onSelectedSwipeIdChange}
      width={displayWidth}
      colorPairBrandVariation={action}
      disabled={transactionBulkSelectionActive || !booked}
    >
      <View style={[styles.row, isSelected && { backgroundColor: muteAction2.bg.color }]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={item.accessibilityLabelFormatted}
          {...(transactionBulkSelectionActive && toAriaState({ selected }))}
          activeOpacity={ACTIVE_OPACITY_SUBTLE}
          onPress={press}
          onLongPress={booked && (() => onLongPress(booked.transactionCombinedKey))}
          style={styles.touchable}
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
        {showReconciliationMarkers && (
          <View style={styles.marker}>
            {booked && (
              <MarkerBullet
                id={item.listItemKey}
                active={booked.isReconciled}
                onPress={toggleMark}
                color={action.bg.color}
                accessibilityLabel={`${markTitle}, ${item.accessibilityLabelFormatted}`}
              />
            )}
          </View>
        )}
      </View>
    </SwipeActions>
  );
};

const styles = StyleSheet.create({
  row: {
    height: ACCOUNT_VIEW_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
  },
  touchable: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 15 },
  marker: { width: 25, alignItems: 'flex-start' },
});
