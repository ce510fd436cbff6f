import { memo } from 'react';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import type { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { List } from '~/ui/components/scroll/List';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { getPaymentItemKey, isSelectable } from '../shared/paymentItemKinds';
import { getPaymentItemPermissions } from '../shared/paymentItemPermissions';
import { usePaymentItemDisplayModelFactory } from '../shared/usePaymentItemDisplayModelFactory';

const testIds = obtainFunctionalTestElements(SceneType.OUTBOX_PAYMENT);

type RowProps = {
  item: PaymentItem;
  isSelected: boolean;
  onToggle?: (key: string) => void;
  onOpenMenu: (item: PaymentItem) => unknown;
};

/** Drawn again only when it changes itself, however many payments are listed. */
const OutboxPaymentRow = memo(({ item, isSelected, onToggle, onOpenMenu }: RowProps) => {
  const { labels } = useLabelProvider<'outboxPaymentContextMenuTitle'>(SceneType.OUTBOX_PAYMENT);
  const { createPaymentItemDisplayModel } = usePaymentItemDisplayModelFactory();
  const hasMenu = Object.values(getPaymentItemPermissions(item)).includes(true);
  return (
    <OutboxPaymentListItem
      model={createPaymentItemDisplayModel(item)}
      active={isSelected}
      onPress={onToggle && isSelectable(item) ? () => onToggle(getPaymentItemKey(item)) : undefined}
      onContextMenuPress={hasMenu ? () => onOpenMenu(item) : undefined}
      contextMenuLabel={labels.outboxPaymentContextMenuTitle}
    />
  );
});

type Props = Omit<RowProps, 'item' | 'isSelected'> &
  Partial<Omit<ReturnType<typeof useLargeScrollHeaderHelper>, 'scrollY'>> & {
    items: readonly PaymentItem[];
    /** With `onToggle`, where items can be selected. */
    isSelected?: (item: PaymentItem) => boolean;
  };

export const OutboxPaymentList = ({
  items,
  isSelected = () => false,
  onToggle,
  onOpenMenu,
  onScroll,
  contentContainerPaddingTop = 0,
}: Props) => (
  <List
    data={items}
    extraData={isSelected}
    keyExtractor={getPaymentItemKey}
    onScroll={onScroll}
    testID={testIds.paymentList}
    contentContainerStyle={{ paddingTop: contentContainerPaddingTop + 10, paddingBottom: 80 }}
    renderItem={({ item }) => (
      <OutboxPaymentRow
        item={item}
        isSelected={isSelected(item)}
        onToggle={onToggle}
        onOpenMenu={onOpenMenu}
      />
    )}
  />
);
