import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** How far the icon hangs below the bar while the content is at its start. */
const OVERHANG = 36;

type Props = {
  /** Of the safe area. */
  top: number;
  /** The vertical offset of the content. */
  scrollValue: SharedValue<number>;
  children?: ReactNode;
};

/** A fixed bar with an icon that moves into it as the content scrolls up. */
export const InvestmentDetailsSectionTop = ({ top, scrollValue, children }: Props) => {
  const iconStyle = useAnimatedStyle(() => {
    const offset = scrollValue.get();
    return {
      transform: [
        { translateY: Math.max(OVERHANG - offset, 0) },
        { scale: interpolate(offset, [-50, 0, 40], [1.2, 1, 0.8], Extrapolation.CLAMP) },
      ],
    };
  });
  return (
    <View
      style={[
        styles.bar,
        {
          paddingTop: top,
          height: top + NAVIGATION_HEIGHT,
          backgroundColor: colorScheme.staticColors.white.color,
        },
      ]}
    >
      <Animated.View style={iconStyle}>{children}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
