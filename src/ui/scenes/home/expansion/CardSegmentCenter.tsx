import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';

type Props = {
  scaleX: SharedValue<number>;
  scaleY: SharedValue<number>;
  translateY: SharedValue<number>;
  /** Before it is scaled. */
  centerCardHeight: number;
};

/** What is stretched of a growing card. */
export const CardSegmentCenter = ({ scaleX, scaleY, translateY, centerCardHeight }: Props) => {
  const size = useAnimatedStyle(() => ({
    transform: [
      { translateY: translateY.get() },
      { scaleX: scaleX.get() },
      { scaleY: scaleY.get() },
    ],
  }));
  const { color: backgroundColor } = colorScheme.mutedColors.mute2.bg;
  return (
    <Animated.View
      style={[
        styles.center,
        // Scaled about its middle, which lies at the end of the top segment's own space.
        {
          height: centerCardHeight,
          top: MODULE_BORDER_RADIUS - centerCardHeight / 2,
          backgroundColor,
        },
        size,
      ]}
    />
  );
};

const styles = StyleSheet.create({ center: { position: 'absolute', left: 0, right: 0 } });
