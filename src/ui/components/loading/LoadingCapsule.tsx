import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { BUTTON_HEIGHT_LARGE, BUTTON_HEIGHT_SMALL } from '~/ui/components/buttons/Button';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { Spinner, type SpinnerColorTheme } from './Spinner';

type Props = {
  loading: boolean;
  backgroundColor: string;
  size?: 'small' | 'medium';
  /** Of the spinner. */
  colorTheme?: SpinnerColorTheme;
  children?: ReactNode;
};

/** A pill as wide as its parent, which contracts into a round spinner while something loads. */
export const LoadingCapsule = ({
  loading,
  backgroundColor,
  size = 'small',
  colorTheme,
  children,
}: Props) => {
  const height = size === 'small' ? BUTTON_HEIGHT_SMALL : BUTTON_HEIGHT_LARGE;
  const radius = height / 2;
  const [width, setWidth] = useState(0);
  const extent = useSharedValue(1);
  const contentOpacity = useSharedValue(1);

  useEffect(() => {
    if (!width) {
      return;
    }
    extent.set(withTiming(loading ? 0 : 1, { duration: 400 }));
    if (loading) {
      contentOpacity.set(withTiming(0, { duration: 100 }));
    } else {
      contentOpacity.set(withDelay(260, withTiming(1, { duration: 200 })));
    }
  }, [loading, width, extent, contentOpacity]);

  // The ends meet as a disc in the middle. Scaling the whole pill would flatten them.
  const shift = width ? width / 2 - radius : 0;
  const leftStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: shift * (1 - extent.get()) }],
  }));
  const rightStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: -shift * (1 - extent.get()) }],
  }));
  const centerStyle = useAnimatedStyle(() => ({ transform: [{ scaleX: extent.get() }] }));
  const contentStyle = useAnimatedStyle(() => ({ opacity: contentOpacity.get() }));

  // Each end reaches a point under the middle, or a hairline would show between them.
  const end = { width: radius + 1, backgroundColor };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={{ height }}>
      <Animated.View
        style={[
          styles.part,
          end,
          { left: 0, borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
          leftStyle,
        ]}
      />
      <Animated.View
        style={[
          styles.part,
          end,
          { right: 0, borderTopRightRadius: radius, borderBottomRightRadius: radius },
          rightStyle,
        ]}
      />
      <Animated.View
        style={[styles.part, { left: radius, right: radius, backgroundColor }, centerStyle]}
      />
      <FadeGroup
        show={loading}
        softMount
        delayIn={160}
        durationIn={200}
        durationOut={200}
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, styles.center]}
      >
        <Spinner
          type={SpinnerAnimations.SECONDARY_SPINNER}
          size="small"
          colorTheme={colorTheme}
          style={{ transform: [{ scale: height / BUTTON_HEIGHT_SMALL }] }}
        />
      </FadeGroup>
      <Animated.View style={[StyleSheet.absoluteFill, contentStyle]}>{children}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  part: { position: 'absolute', top: 0, bottom: 0 },
  center: { alignItems: 'center', justifyContent: 'center' },
});
