/*
 * Draws a label twice, bold in the active colour and regular in the plain one, and blends the
 * copies by how far the capsule is from this tab. The blend reads `targetScrollValue`, the same
 * value that moves the capsule, so the colour changes just as the capsule arrives. `isActive`
 * plays no part in it: it decides only what a press does and what is announced.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { CAPSULE_HEIGHT } from './capsuleGeometry';

type Props = {
  text: string;
  index: number;
  isActive: boolean;
  targetScrollValue: SharedValue<number>;
  pageWidth: number;
  color: string;
  activeColor: string;
  onPress: (index: number) => void;
};

/** A tab's label, which changes its colour as the capsule comes and goes. */
export const TabCapsule = ({
  text,
  index,
  isActive,
  targetScrollValue,
  pageWidth,
  color,
  activeColor,
  onPress,
}: Props) => {
  const activeLabel = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - Math.abs(targetScrollValue.get() / pageWidth - index)),
  }));
  // Mirrors the bold copy, so both add up to 1: a quarter of a page away, the bold label has 0.75
  // and this one 0.25. At a whole page or more, only this one is left.
  const plainLabel = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.abs(targetScrollValue.get() / pageWidth - index)),
  }));
  // The label is given once for the whole button, whose text exists in two copies. `hitSlop`
  // reaches 20 points to each side, as far as the padding of the cell in `CapsuleScrollTabs`, so
  // the space around the text can be pressed too.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      {...toAriaState({ selected: isActive })}
      activeOpacity={isActive ? 1 : ACTIVE_OPACITY}
      hitSlop={{ left: 20, right: 20 }}
      // A disabled one would lose the focus of who has just pressed it.
      onPress={() => !isActive && onPress(index)}
      style={styles.label}
    >
      <Animated.View style={[styles.activeLabel, activeLabel]}>
        <TextPlain
          text={text}
          fontSize={13}
          fontWeight="bold"
          color={activeColor}
          numberOfLines={1}
        />
      </Animated.View>
      <Animated.View style={plainLabel}>
        <View style={styles.plainLabel}>
          <TextPlain text={text} fontSize={13} color={color} numberOfLines={1} />
        </View>
      </Animated.View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  label: { paddingHorizontal: 2 },
  plainLabel: { height: CAPSULE_HEIGHT, justifyContent: 'center' },
  // The bold copy is a little wider than the other, which gives the tab its width.
  activeLabel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -10,
    right: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
