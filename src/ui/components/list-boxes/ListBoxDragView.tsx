import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ListBoxDragHandle } from './ListBoxDragHandle';
import {
  LIST_BOX_BORDER_RADIUS,
  LIST_BOX_DRAG_HEIGHT,
  LIST_BOX_HORIZONTAL_MARGIN,
  LIST_BOX_VERTICAL_MARGIN,
} from './listBoxMeasures';

type Props = {
  children?: ReactNode;
  disabled?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Called when the handle is touched. */
  onDrag?: () => void;
  /** This box is being dragged. */
  isActive: boolean;
  /** From 0 to 1 while a box is lifted; one for all boxes of a list. */
  activeValue: SharedValue<number>;
  renderIcon?: () => ReactNode;
};

const hasShadow = platformSelect({ ios: true, android: false });

/** An entry of a list that the customer puts in order. */
export const ListBoxDragView = ({
  children,
  disabled = false,
  backgroundColor = colorScheme.staticColors.white.color,
  style,
  onDrag,
  isActive,
  activeValue,
  renderIcon,
}: Props) => {
  const lift = useAnimatedStyle(() => ({
    transform: [{ scale: isActive ? interpolate(activeValue.get(), [0, 1], [1, 1.02]) : 1 }],
  }));
  const liftedShadow = useAnimatedStyle(() => ({ opacity: isActive ? activeValue.get() : 0 }));
  return (
    <Animated.View style={[styles.frame, disabled && { opacity: DISABLED_OPACITY }, lift]}>
      {hasShadow ? (
        <>
          <Animated.View
            style={[styles.shadow, styles.largeShadow, { backgroundColor }, liftedShadow]}
          />
          <View style={[styles.shadow, styles.smallShadow, { backgroundColor }]} />
        </>
      ) : null}
      <View
        style={[
          styles.box,
          { borderColor: colorScheme.foregroundColors.dark.shade1, backgroundColor },
          style,
        ]}
      >
        {renderIcon?.()}
        <View style={styles.content}>{children}</View>
        <ListBoxDragHandle onDrag={onDrag} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  frame: {
    height: LIST_BOX_DRAG_HEIGHT,
    marginHorizontal: LIST_BOX_HORIZONTAL_MARGIN,
    marginVertical: LIST_BOX_VERTICAL_MARGIN,
  },
  shadow: { ...StyleSheet.absoluteFill, borderRadius: LIST_BOX_BORDER_RADIUS },
  largeShadow: createDropShadow({
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 10,
    shadowOpacity: 0.2,
  }),
  smallShadow: createDropShadow({
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 2,
    shadowOpacity: 0.16,
  }),
  box: {
    flexDirection: 'row',
    height: LIST_BOX_DRAG_HEIGHT,
    borderRadius: LIST_BOX_BORDER_RADIUS,
    borderWidth: platformSelect({ ios: 0, android: 1 }),
  },
  content: { flex: 1 },
});
