import { createContext, memo, type ReactNode, use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { shallowEqual } from 'react-redux';
import { assertIsDefined } from '~/base/errors/errors';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { DragDropColorConfig, DragDropItem } from './dragDropSegments';
import { withItemBackgroundColorSpring } from './dragDropStyles';
import type { DragDropState } from './useDragDropState';

/** Written as methods, these take the functions of lists with items of any kind. */
type Rows = {
  drag: DragDropState;
  renderItem(row: { item: DragDropItem }): ReactNode;
  renderBackgroundColor(item: DragDropItem): DragDropColorConfig;
};

/** The list draws its cells itself, so this is how they get what they share. */
export const DragDropRowsContext = createContext<Rows | undefined>(undefined);

type Props = Pick<ViewProps, 'onFocusCapture'> & { item: DragDropItem; index: number };

const Row = ({ item, index, onFocusCapture }: Props) => {
  const rows = use(DragDropRowsContext);
  assertIsDefined(rows, 'Expected a drag and drop list');
  const { fromIndex, targetIndex, isActive, outOfBounds } = rows.drag;
  const { itemBackgroundColor, itemBackgroundColorActive } = rows.renderBackgroundColor(item);

  const itemActiveAnimated = useDerivedValue(() =>
    withItemBackgroundColorSpring(
      isActive.get() && (fromIndex.get() === index || targetIndex.get() === index),
    ),
  );
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      outOfBounds.get() ? 0 : itemActiveAnimated.get(),
      [0, 1],
      [itemBackgroundColor, itemBackgroundColorActive],
      'RGB',
      // Like colours that fade over each other, as they do on the row's edges.
      { gamma: 1 },
    ),
  }));
  return (
    <Animated.View onFocusCapture={onFocusCapture} style={[{ height: item.height }, background]}>
      {item.hasBorder ? (
        <View
          style={[styles.border, { backgroundColor: colorScheme.mutedColors.mute1.bg.shade2 }]}
        />
      ) : null}
      {rows.renderItem({ item })}
    </Animated.View>
  );
};

/**
 * A row at exactly the height it states, coloured while it takes part in a drag. It is drawn anew only
 * when its own item changes; the list's handler, new each time, does the same for as long as it lives.
 */
export const ItemContainer = memo(
  Row,
  (previous, next) => previous.index === next.index && shallowEqual(previous.item, next.item),
);

const styles = StyleSheet.create({
  border: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 1,
  },
});
