import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { quickAccessButtonId } from '~/core/functionalTestIds';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { backgroundPressedColor, colorScheme } from '~/ui/components/theme/colorScheme';

/** Of the round button. */
export const BUTTON_SIZE = 50;

const presenceSpring = { stiffness: 800, damping: 200, mass: 4 };
const widthSpring = { stiffness: 300, damping: 500, mass: 3 };
const pressTiming = { duration: 160 };

type Props = { showLabel: boolean; onPress: () => unknown };

/** A round button that a label pushes to the left, and that comes back when the label goes. */
export const QuickAccessButtonV2 = ({ showLabel, onPress }: Props) => {
  const { generalLabels } = useLabelProvider();
  const { quickaccess } = colorScheme.commonColors;
  const backgroundColors = [quickaccess.bg.color, backgroundPressedColor(quickaccess)];
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const presence = useSharedValue(showLabel ? 1 : 0);
  const labelWidth = useSharedValue(0);
  const pressed = useSharedValue(0);
  const offset = useDerivedValue(() => -presence.get() * labelWidth.get());

  useEffect(() => {
    presence.set(withSpring(showLabel ? 1 : 0, presenceSpring));
  }, [presence, showLabel]);

  const measureLabel = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    setMeasuredWidth(width);
    labelWidth.set(withSpring(width, widthSpring));
  };
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pressed.get(), [0, 1], backgroundColors),
  }));
  const buttonPlace = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // Out of the clipped area until it is measured.
  const labelPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: (measuredWidth || displayWidth) + offset.get() }],
  }));
  const textPlace = useAnimatedStyle(() => ({
    opacity: interpolate(presence.get(), [0, 0.5, 1], [0, 0, 1]),
    transform: [{ translateX: -(1 - presence.get()) * (labelWidth.get() + BUTTON_SIZE) }],
  }));

  return (
    <View style={styles.box}>
      <Animated.View style={[styles.circle, background]} />
      <View style={styles.labelArea}>
        <Animated.View onLayout={measureLabel} style={[styles.label, background, labelPlace]}>
          <Animated.View style={textPlace}>
            <TextPlain
              text={generalLabels.payAndTransferQuickButtonLabel}
              fontSize={13}
              numberOfLines={1}
              color={quickaccess.fg.color}
              accessibilityLabel={generalLabels.accessibilityNavigationQuickButton}
            />
          </Animated.View>
        </Animated.View>
      </View>
      <Animated.View style={[styles.circle, background, buttonPlace]}>
        <Icon80 name="arrowAway" color={quickaccess.fg.color} />
      </Animated.View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={generalLabels.accessibilityNavigationQuickButton}
        activeOpacity={1}
        onPressIn={() => pressed.set(withTiming(1, pressTiming))}
        onPressOut={() => pressed.set(withTiming(0, pressTiming))}
        onPress={useSinglePress(onPress)}
        style={[styles.touchArea, { width: BUTTON_SIZE + (showLabel ? measuredWidth : 0) }]}
        testID={quickAccessButtonId}
      />
    </View>
  );
};

const atRightEnd = { position: 'absolute', right: 0, top: 0, height: BUTTON_SIZE } as const;

const styles = StyleSheet.create({
  box: { width: BUTTON_SIZE, height: BUTTON_SIZE, pointerEvents: 'box-none' },
  circle: {
    ...atRightEnd,
    width: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  labelArea: {
    ...atRightEnd,
    right: BUTTON_SIZE / 2,
    width: displayWidth - 45,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  label: { ...atRightEnd, paddingLeft: BUTTON_SIZE / 2, justifyContent: 'center' },
  touchArea: atRightEnd,
});
