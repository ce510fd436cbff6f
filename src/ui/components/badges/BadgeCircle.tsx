import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type BadgeSize, badgeSizeMap } from './badgeSizes';

export type BadgeCircleProps = {
  size: BadgeSize;
  active?: boolean;
  /** Shows the active state as a tick, otherwise as a ring. */
  activeCheckmark?: boolean;
  activeColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  children?: ReactNode;
};

const activation = springConfig({ stiffness: 1600, damping: 1000, mass: 2 });

const getShadow = (size: BadgeSize) => {
  const isLarge = size === 'large' || size === 'small';
  return createDropShadow(
    {
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 1 },
      shadowRadius: isLarge ? 5 : 3,
      shadowOpacity: isLarge ? 0.12 : 0.2,
    },
    { borderWidth: 1, borderColor: colorScheme.foregroundColors.dark.shade2 },
  );
};

export const BadgeCircle = ({
  size,
  active = false,
  activeCheckmark = false,
  activeColor = colorScheme.actionColors.action.bg.color,
  backgroundColor = colorScheme.staticColors.white.color,
  borderColor,
  children,
}: BadgeCircleProps) => {
  const progress = useSharedValue(active ? 1 : 0);
  useEffect(() => {
    progress.set(withSpring(active ? 1 : 0, activation));
  }, [active, progress]);

  // The mark appears late on its way in, and stays for long on its way out.
  const layerStyle = useAnimatedStyle(() => ({
    opacity: interpolate(
      progress.get(),
      [0, 0.5, 1],
      active ? [0, 0.2, 1] : [0, 1, 1],
      Extrapolation.CLAMP,
    ),
  }));
  const discStyle = useAnimatedStyle(() => ({
    transform: [
      { scale: interpolate(progress.get(), [0, 0.2, 1], [0.6, 0.6, 1], Extrapolation.CLAMP) },
    ],
  }));

  const diameter = badgeSizeMap[size];
  const round = { borderRadius: diameter / 2 };
  return (
    <View style={[{ width: diameter, height: diameter, backgroundColor }, round, getShadow(size)]}>
      <View
        style={[
          StyleSheet.absoluteFill,
          styles.content,
          round,
          borderColor ? { borderWidth: 1, borderColor } : null,
        ]}
      >
        {children}
      </View>
      <Animated.View
        pointerEvents="none"
        style={[
          StyleSheet.absoluteFill,
          round,
          { borderWidth: activeCheckmark ? 0 : 1, borderColor: activeColor },
          layerStyle,
        ]}
      >
        {activeCheckmark && (
          <Animated.View style={[styles.disc, round, { backgroundColor: activeColor }, discStyle]}>
            <Icon80 name="checkmark" color={colorScheme.actionColors.action.fg.color} />
          </Animated.View>
        )}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { overflow: 'hidden' },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
