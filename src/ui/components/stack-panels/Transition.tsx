import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { springConfig } from '~/ui/components/animation/springConfig';

type Spring = { mass?: number; damping?: number; stiffness?: number };

type Props = ViewProps & {
  children?: ReactNode;
  active: boolean;
  /** The style for a progress from 0 to 1 (active). Has to be a worklet. */
  animatedStyle: (progress: number) => ViewStyle;
  delayIn?: number;
  delayOut?: number;
  springConfigIn?: Spring;
  springConfigOut?: Spring;
  onFadeInComplete?: () => void;
  onFadeOutComplete?: () => void;
  /** Moves in also when active from the start. */
  softMount?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Moves its content between two places. */
export const Transition = ({
  active,
  animatedStyle,
  delayIn = 0,
  delayOut = 0,
  springConfigIn,
  springConfigOut,
  onFadeInComplete,
  onFadeOutComplete,
  softMount = false,
  style,
  ...boxProps
}: Props) => {
  const progress = useSharedValue(active && !softMount ? 1 : 0);

  const reportEnd = useEffectEvent((isActive: boolean) =>
    (isActive ? onFadeInComplete : onFadeOutComplete)?.(),
  );
  const start = useEffectEvent((isActive: boolean) => {
    const report = () => reportEnd(isActive);
    const spring = springConfig(isActive ? springConfigIn : springConfigOut);
    progress.set(
      withDelay(
        isActive ? delayIn : delayOut,
        withSpring(isActive ? 1 : 0, spring, (isFinished) => {
          'worklet';
          if (isFinished) {
            scheduleOnRN(report);
          }
        }),
      ),
    );
  });
  useEffect(() => start(active), [active]);

  const progressStyle = useAnimatedStyle(() => animatedStyle(progress.get()));
  return <Animated.View pointerEvents="box-none" {...boxProps} style={[style, progressStyle]} />;
};
