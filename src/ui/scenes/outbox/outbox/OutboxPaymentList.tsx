import { memo, useEffect, useRef } from 'react';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { screenReaderSetFocus } from '~/ui/components/accessibility/screenReaderFocus';
import type { LargeScrollListProps } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { List } from '~/ui/components/scroll/List';
import { usePaymentItemDisplayModelFactory } from '../internal/usePaymentItemDisplayModelFactory';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { getPaymentItemKey, isSelectable } from '../shared/paymentItemKinds';
import { getPaymentItemPermissions } from '../shared/paymentItemPermissions';

const testIds = obtainFunctionalTestElements(SceneType.OUTBOX_PAYMENT);

type RowProps = {
  item: PaymentItem;
  isSelected: boolean;
  /** What the customer was at is gone: they go on here. */
  takesFocus: boolean;
  onToggle?: (key: string) => void;
  onOpenMenu: (item: PaymentItem) => unknown;
};

/** Drawn again only when it changes itself, however many payments are listed. */
const OutboxPaymentRow = memo(
  ({ item, isSelected, takesFocus, onToggle, onOpenMenu }: RowProps) => {
    const { labels } = useLabelProvider<'outboxPaymentContextMenuTitle'>(SceneType.OUTBOX_PAYMENT);
    const { createPaymentItemDisplayModel } = usePaymentItemDisplayModelFactory();
    const menu = useRef(null);
    useEffect(() => {
      if (takesFocus) {
        screenReaderSetFocus(menu);
      }
    }, [takesFocus]);
    const hasMenu = Object.values(getPaymentItemPermissions(item)).includes(true);
    return (
      <OutboxPaymentListItem
        model={createPaymentItemDisplayModel(item)}
        active={isSelected}
        onPress={
          onToggle && isSelectable(item) ? () => onToggle(getPaymentItemKey(item)) : undefined
        }
        onContextMenuPress={hasMenu ? () => onOpenMenu(item) : undefined}
        menuRef={menu}
        contextMenuLabel={labels.outboxPaymentContextMenuTitle}
      />
    );
  },
);

type Props = Omit<RowProps, 'item' | 'isSelected' | 'takesFocus'> &
  LargeScrollListProps & {
    items: readonly PaymentItem[];
    /** Of what the customer has just deleted. */
    successor?: PaymentItem;
    /** With `onToggle`, where items can be selected. */
    isSelected?: (item: PaymentItem) => boolean;
  };

export const OutboxPaymentList = ({
  items,
  successor,
  isSelected = () => false,
  onToggle,
  onOpenMenu,
  listRef,
  onScroll,
  contentContainerPaddingTop = 0,
}: Props) => (
  <List
    ref={listRef}
    data={items}
    extraData={[isSelected, successor]}
    keyExtractor={getPaymentItemKey}
    onScroll={onScroll}
    testID={testIds.paymentList}
    contentContainerStyle={{ paddingTop: contentContainerPaddingTop + 10, paddingBottom: 80 }}
    renderItem={({ item }) => (
      <OutboxPaymentRow
        item={item}
        isSelected={isSelected(item)}
        takesFocus={item === successor}
        onToggle={onToggle}
        onOpenMenu={onOpenMenu}
      />
    )}
  />
);
