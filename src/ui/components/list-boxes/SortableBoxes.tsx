import { type ReactNode, useState } from 'react';
import { type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import Sortable, { type SortableGridProps } from 'react-native-sortables';
import { springConfig } from '~/ui/components/animation/springConfig';

type Props<Item> = {
  items: readonly Item[];
  getKey: (item: Item) => string;
  /** Draws a `ListBoxDragView`: whether it is being dragged, and from 0 to 1 how far it is lifted. */
  renderItem: (item: Item, isActive: boolean, activeValue: SharedValue<number>) => ReactNode;
  onDragStart?: () => void;
  /** Called with the items in their new order. */
  onDragEnd: (items: readonly Item[]) => void;
  /** Scrolls on while a box is held at its edge. */
  scrollableRef?: SortableGridProps<Item>['scrollableRef'];
};

/** Boxes that the customer drags by their handles into another order. */
export const SortableBoxes = <Item,>({
  items,
  getKey,
  renderItem,
  onDragStart,
  onDragEnd,
  scrollableRef,
}: Props<Item>) => {
  const [draggedKey, setDraggedKey] = useState<string>();
  const activeValue = useSharedValue(0);
  const lift = (key: string) => {
    setDraggedKey(key);
    activeValue.set(withSpring(1, springConfig()));
    onDragStart?.();
  };
  return (
    <Sortable.Grid
      columns={1}
      data={[...items]}
      keyExtractor={getKey}
      customHandle
      dragActivationDelay={0}
      // A handle has no other use, so a finger that moves on at once drags as well.
      dragActivationFailOffset={Number.MAX_VALUE}
      scrollableRef={scrollableRef}
      overDrag="vertical"
      overflow="visible"
      hapticsEnabled={false}
      activeItemScale={1}
      inactiveItemOpacity={1}
      activeItemShadowOpacity={0}
      onDragStart={({ key }) => lift(key)}
      onDragEnd={({ data }) => {
        activeValue.set(withSpring(0, springConfig()));
        onDragEnd(data);
      }}
      renderItem={({ item }) => renderItem(item, getKey(item) === draggedKey, activeValue)}
    />
  );
};
