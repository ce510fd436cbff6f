import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { assertIsDefined } from '~/app/errors/errors';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { DragDropColorConfig, DragDropItem } from './dragDropSegments';
import { withItemBackgroundColorSpring } from './dragDropStyles';
import type { DragDropState } from './useDragDropState';

/** The colours are in the order of the rows. */
type Rows = { drag: DragDropState; colors: readonly DragDropColorConfig[] };

/** The list draws its cells itself, so this is how they get what they share. */
export const DragDropRowsContext = createContext<Rows | undefined>(undefined);

type Props = Omit<ViewProps, 'style'> & {
  item: DragDropItem;
  index: number;
  children?: ReactNode;
  /** The list's own, for cells that it measures. */
  style?: unknown;
  cellKey?: string;
};

/** A row at exactly the height it states, coloured while it takes part in a drag. */
export const ItemContainer = ({
  item,
  index,
  children,
  style: _style,
  cellKey: _cellKey,
  ...cellProps
}: Props) => {
  const rows = use(DragDropRowsContext);
  assertIsDefined(rows, 'Expected a drag and drop list');
  const { fromIndex, targetIndex, isActive, outOfBounds } = rows.drag;
  const colors = rows.colors[index];
  assertIsDefined(colors, 'Expected the colours of a row');
  const { itemBackgroundColor, itemBackgroundColorActive } = colors;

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
    <Animated.View {...cellProps} style={[{ height: item.height }, background]}>
      {item.hasBorder ? <View style={styles.border} /> : null}
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  border: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 1,
    backgroundColor: colorScheme.mutedColors.mute1.bg.shade2,
  },
});
