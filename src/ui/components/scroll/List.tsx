import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import Animated from 'react-native-reanimated';
import { ListCell } from '~/platform/readingOrder/ListCell';
import { platformSelect } from '~/ui/components/layout/platformSelect';

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;

type Props<Item> = Omit<FlashListProps<Item>, 'keyboardDismissMode'> & {
  keyExtractor: (item: Item, index: number) => string;
  /** Who drags the list wants to read it: the keyboard gives way. */
  dismissesKeyboard?: boolean;
  ref?: Ref<FlashListRef<Item>>;
};

const onDrag = { keyboardDismissMode: 'on-drag' } as const;

/** Browsers take a list that scrolls by itself for one that is dragged, and end the typing. */
const endTypingOnDrag = platformSelect<Partial<FlashListProps<unknown>>>({
  ios: onDrag,
  android: onDrag,
  web: { onTouchMove: () => Keyboard.dismiss() },
});

/** Buttons lie over a list's end. In browsers, what gets the focus is scrolled clear of them. */
const clearOfButtons = platformSelect({
  ios: {},
  android: {},
  web: { style: { scrollPaddingBottom: 80 } },
});

/** By default a list appears two rows at a time, and the page is laid out anew for each pair. */
const firstScreenAtOnce = { initialDrawBatchSize: 12 };

/** By default browsers draw twice as far ahead as phones, and keep all rows that they drew at once. */
const drawDistance = platformSelect({ ios: undefined, android: undefined, web: 400 });

const overrides = { ...firstScreenAtOnce, ...clearOfButtons };

/**
 * For every list that can be long: only the rows near the screen are drawn. A row that leaves it is
 * used again for another item, so rows keep no state of their own. `onScroll` may be the handler of
 * `useScrollEvent`.
 */
export const List = <Item,>({ dismissesKeyboard = false, ...listProps }: Props<Item>) => {
  const { data } = listProps;
  const reportEnd = useEffectEvent(() => listProps.onEndReached?.());
  // The library reports no end where there are no rows, but a bank's first page can be an empty one.
  useEffect(() => {
    if (!data?.length) {
      reportEnd();
    }
  }, [data]);
  return (
    <AnimatedFlashList
      scrollEventThrottle={16}
      CellRendererComponent={ListCell}
      overrideProps={overrides}
      drawDistance={drawDistance}
      {...(dismissesKeyboard && endTypingOnDrag)}
      {...listProps}
    />
  );
};
