/*
 * Slides and fades its content away while a spinner fades in, driven by one shared value: 1 while
 * loading, 0 when done. A change of `loading` starts a spring towards the other end, and both
 * animated styles follow it. The spinner is mounted at once when loading starts, but removed only
 * after the spring back has finished.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { springConfig } from '~/ui/components/animation/springConfig';
import { Spinner, type SpinnerProps } from './Spinner';

type Props = Pick<SpinnerProps, 'colorTheme'> & {
  loading: boolean;
  children?: ReactNode;
  spinnerType?: SpinnerProps['type'];
  /** A number is the height that the spinner is given. */
  size?: SpinnerProps['size'] | number;
  offsetSpinnerTop?: number;
};

/** Moves its content out of the way of a spinner, and back. */
export const LoadViewSlide = ({
  loading,
  children,
  spinnerType,
  colorTheme,
  size,
  offsetSpinnerTop = 0,
}: Props) => {
  // Starts at the end that fits `loading`, so the first render shows no movement.
  const progress = useSharedValue(loading ? 1 : 0);
  // Once out of sight it would keep the phone busy for as long as the screen is there.
  const [isSpinning, setIsSpinning] = useState(loading);
  // Set while rendering, so the spinner is there before the fade begins. It also brings the
  // spinner back if a late `false` from the spring arrives after loading has started again.
  if (loading && !isSpinning) {
    setIsSpinning(true);
  }
  useEffect(() => {
    // A spring that is cut short by a new one reports `isFinished` as false, so the spinner stays
    // if loading resumes midway. The callback runs on the UI thread, and React state has to be set
    // from the RN thread.
    progress.set(
      withSpring(loading ? 1 : 0, springConfig({ damping: 200 }), (isFinished) => {
        if (isFinished && !loading) {
          scheduleOnRN(setIsSpinning, false);
        }
      }),
    );
  }, [loading, progress]);

  // Halfway, at 0.5, the content is still at 0.8 and has moved 30 down, while the spinner is only
  // at 0.1. The two therefore hardly overlap at full strength.
  const contentStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5, 1], [1, 0.8, 0]),
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [0, 60]) }],
  }));
  const spinnerStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5, 1], [0, 0.1, 1]),
  }));

  // A number such as 120 keeps the view at least 120 high, even without content, and centres a
  // small spinner in a layer of that height.
  const height = typeof size === 'number' ? size : undefined;
  return (
    <View style={{ minHeight: height }}>
      <Animated.View style={contentStyle}>{children}</Animated.View>
      <Animated.View
        pointerEvents="none"
        style={[styles.spinner, { top: offsetSpinnerTop, height }, spinnerStyle]}
      >
        {isSpinning && (
          <Spinner
            type={spinnerType}
            colorTheme={colorTheme}
            size={typeof size === 'number' ? 'small' : size}
          />
        )}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
