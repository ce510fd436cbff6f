import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import Animated from 'react-native-reanimated';
import { ListCell } from '~/platform/readingOrder/ListCell';

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;

type Props<Item> = FlashListProps<Item> & {
  keyExtractor: (item: Item, index: number) => string;
  ref?: Ref<FlashListRef<Item>>;
};

/**
 * For every list that can be long: only the rows near the screen are drawn. A row that leaves it is
 * used again for another item, so rows keep no state of their own. `onScroll` may be the handler of
 * `useScrollEvent`.
 */
export const List = <Item,>(props: Props<Item>) => (
  <AnimatedFlashList scrollEventThrottle={16} CellRendererComponent={ListCell} {...props} />
);
