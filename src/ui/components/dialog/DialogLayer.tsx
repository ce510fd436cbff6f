import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BlurView } from '~/platform/blur/BlurView';
import { useArrival } from '~/platform/inert/useInert';
import type { DialogMotion } from './useDialogMotion';
import type { useModalGestures } from './useModalGestures';

type Props = Required<Pick<ComponentProps<typeof BlurView>, 'intensity' | 'tint'>> & {
  dismissed: boolean;
  motion: DialogMotion;
  /** Where the dialog comes from and leaves to, in points from its place. */
  exit: number;
  /** How far the dialog follows the finger. Has to be a worklet. */
  easeDrag?: (travel: number) => number;
  /** Takes the touches beside the dialog. */
  gesture: PanGesture | ReturnType<typeof useModalGestures>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Moves a dialog over a backdrop that keeps what lies below out of reach. */
export const DialogLayer = ({
  dismissed,
  motion: { entry, drag },
  exit,
  easeDrag,
  gesture,
  intensity,
  tint,
  style,
  children,
}: Props) => {
  const backdrop = useAnimatedStyle(() => ({ opacity: entry.get() * (1 - drag.get() / exit) }));
  const position = useAnimatedStyle(() => {
    const dragged = easeDrag ? easeDrag(drag.get()) : drag.get();
    return { transform: [{ translateY: dragged + (1 - entry.get()) * exit }] };
  });
  return (
    <View ref={useArrival(dismissed)} style={[StyleSheet.absoluteFill, styles.passing]}>
      <BlurView
        intensity={intensity}
        tint={tint}
        style={[StyleSheet.absoluteFill, styles.untouchable, backdrop]}
      />
      <GestureDetector gesture={gesture}>
        <View
          collapsable={false}
          style={[StyleSheet.absoluteFill, dismissed && styles.untouchable]}
        />
      </GestureDetector>
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, style, position]}>
        {children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
