import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { LinearGradient } from '~/platform/gradient/LinearGradient';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  /** How far the receipt has come out, from 0 to 1. */
  animatedValue: SharedValue<number>;
};

/** The slot out of which a receipt slides. */
export const Slit = ({ animatedValue }: Props) => {
  const edgeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedValue.get(), [0, 0.1, 0.4, 0.6, 1], [0, 0, 1, 1, 0]),
  }));
  const shadowStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(animatedValue.get(), [0, 0.2, 0.6, 1], [-20, 0, 0, -20]) },
    ],
  }));
  return (
    <View style={styles.strip}>
      <Animated.View style={[StyleSheet.absoluteFill, edgeStyle, shadowStyle]}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0)']}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View
        style={[styles.edge, { borderColor: colorScheme.foregroundColors.dark.shade2 }, edgeStyle]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { height: 10, overflow: 'hidden', pointerEvents: 'none' },
  // Phones draw dashes only all around, so the other three sides lie outside the strip.
  edge: {
    position: 'absolute',
    top: 0,
    left: -1,
    right: -1,
    height: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderStyle: 'dashed',
  },
});
