import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Props = {
  show: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onCloseStart?: () => void;
  /** Not called when the container opens again before it has closed. */
  onCloseComplete?: () => void;
};

/** Opens to the height of its content, and closes again. */
export const LayoutSlideAnimation = ({
  show,
  style,
  children,
  onCloseStart,
  onCloseComplete,
}: Props) => {
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  const fade = useSharedValue(0);
  const isOpen = useRef(false);
  const callbacks = useRef({ onCloseStart, onCloseComplete });

  useEffect(() => {
    callbacks.current = { onCloseStart, onCloseComplete };
  });

  useEffect(() => {
    if (show) {
      isOpen.current = true;
      height.set(withTiming(contentHeight, { duration: 400 }));
      fade.set(withDelay(200, withTiming(1, { duration: 200 })));
      return;
    }
    if (!isOpen.current) {
      return;
    }
    isOpen.current = false;
    const complete = () => callbacks.current.onCloseComplete?.();
    callbacks.current.onCloseStart?.();
    height.set(
      withDelay(
        100,
        withTiming(0, { duration: 200 }, (finished) => {
          if (finished) {
            scheduleOnRN(complete);
          }
        }),
      ),
    );
    fade.set(withTiming(0, { duration: 200 }));
  }, [height, fade, show, contentHeight]);

  const motion = useAnimatedStyle(() => ({
    height: height.get(),
    opacity: interpolate(fade.get(), [0, 1], [0.2, 1]),
  }));
  return (
    <Animated.View style={[styles.container, style, motion]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
