/*
 * Puts together the approval control: a white wave, a pill with a knob on it, and an invisible
 * track on top that takes the drag. The state comes from the parent; `useSwipeApproveMotion`
 * supplies the shared values and measures by which the layers move, and `useSwipeCompletion`
 * supplies the one way to submit. The track writes the raw `dragX`, while wave and pill are drawn
 * from a value derived from it. With a screen reader on, a plain button replaces all of this but
 * submits through the same function.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { HorizontalShadow } from './HorizontalShadow';
import { NSwipeApproveBar } from './NSwipeApproveBar';
import { NSwipeApproveButton } from './NSwipeApproveButton';
import { NSwipeApproveScreenReader } from './NSwipeApproveScreenReader';
import { NSwipeApproveWave } from './NSwipeApproveWave';
import type { SwipeApproveState } from './SwipeApproveState';
import { waveContainerHeight, waveHeight } from './swipeApproveMeasures';
import { useSwipeApproveMotion } from './useSwipeApproveMotion';
import { useSwipeCompletion } from './useSwipeCompletion';

type Props = {
  state: SwipeApproveState;
  height: number;
  /** The prompt to swipe. */
  label: string;
  /** The text of the pill while it is a button. */
  buttonLabel: string;
  /**
   * Must change the state, at the latest with the answer: the control stays closed until then. Let
   * "pending" be drawn before "idle" returns, or nothing opens it again.
   */
  onSwipeComplete?: () => unknown;
  /**
   * Called for a press on the pill or the screen reader's button in the state `BUTTON_IDLE`; a
   * swipe does not come here.
   */
  onButtonPress?: () => unknown;
  /** The bubble that tells of the success was pressed. */
  onSuccessPress?: () => unknown;
  /** Whether the control is in a movement that the screen should not interrupt. */
  onBlockUI: (isBlocked: boolean) => void;
  onUndeterminedAnimationComplete?: () => void;
  isScreenReaderEnabled: boolean;
  disabled?: boolean;
};

/** Has the customer confirm by a swipe, and tells how the submission goes. */
export const NSwipeApprove = ({
  state,
  height,
  label,
  buttonLabel,
  onSwipeComplete,
  onButtonPress,
  onSuccessPress,
  onBlockUI,
  onUndeterminedAnimationComplete,
  isScreenReaderEnabled,
  disabled = false,
}: Props) => {
  // `activeAnimatedValue` is needed only here, so it is kept out of `motion`, which is spread onto
  // the button below.
  const { startPending, activeAnimatedValue, ...motion } = useSwipeApproveMotion({
    state,
    disabled,
    onBlockUI,
    onUndeterminedAnimationComplete,
  });
  const { dragX, swipeDistance, width, centerAnimatedValue, waveHeightAnimation } = motion;
  // The track and the screen reader share `completeSwipe`, so the guard against a second
  // submission holds for either.
  const { completeSwipe, canSwipe } = useSwipeCompletion({
    state,
    disabled,
    startPending,
    onSwipeComplete,
  });

  // Lying flat, everything is gathered at the right end.
  const effectiveDrag = useDerivedValue(
    () => dragX.get() + swipeDistance * (1 - activeAnimatedValue.get()),
  );
  // Lying flat and not centred gives 0.5. Either value at 1 with the other at 0 gives full size.
  const scale = useDerivedValue(
    () => 0.5 + 0.5 * activeAnimatedValue.get() + 0.5 * centerAnimatedValue.get(),
  );
  // Centring moves the wave left by half the swipe, 117.5 for a distance of 235. The pill's layer
  // has no such shift, because the button adds it to the knob's position itself.
  const waveStyle = useAnimatedStyle(() => ({
    transform: [
      { scale: scale.get() },
      { translateX: (-swipeDistance / 2) * centerAnimatedValue.get() },
    ],
  }));
  const buttonStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // Nothing shows until the wave has risen by 0.4. At 0.7 the pill is half opaque, 6 below its
  // place and at 0.85 of its size.
  const riseStyle = useAnimatedStyle(() => ({
    opacity: interpolate(waveHeightAnimation.get(), [0, 0.4, 1], [0, 0, 1]),
    transform: [
      { translateY: 20 * (1 - waveHeightAnimation.get()) },
      { scale: 0.5 + 0.5 * waveHeightAnimation.get() },
    ],
  }));

  // This return must stay below the hooks: a screen reader can be switched on while the control is
  // mounted, and the order of hooks may not change.
  if (isScreenReaderEnabled) {
    return (
      <View style={{ height }}>
        <NSwipeApproveScreenReader
          state={state}
          label={label}
          buttonLabel={buttonLabel}
          disabled={disabled}
          onButtonPress={onButtonPress}
          onSuccessPress={onSuccessPress}
          onImitateSwipeApprove={completeSwipe}
        />
      </View>
    );
  }

  // Later children lie on top. The track comes last to catch the drag, and once swiping is closed
  // it lets touches through to the pill. `dragX` has to follow the spread of `motion`, or the raw
  // value would replace the derived one.
  return (
    <View style={[styles.control, { height }]}>
      <HorizontalShadow height={height} />
      <View style={[styles.base, { backgroundColor: colorScheme.staticColors.white.color }]} />
      <Animated.View pointerEvents="none" style={[styles.layer, waveStyle]}>
        <NSwipeApproveWave
          waveHeightAnimation={waveHeightAnimation}
          dragX={effectiveDrag}
          width={width}
        />
      </Animated.View>
      <Animated.View pointerEvents="box-none" style={[styles.layer, buttonStyle]}>
        <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, riseStyle]}>
          <NSwipeApproveButton
            {...motion}
            dragX={effectiveDrag}
            state={state}
            label={label}
            buttonLabel={buttonLabel}
            onButtonPress={onButtonPress}
            onSuccessPress={onSuccessPress}
            disabled={disabled}
          />
        </Animated.View>
      </Animated.View>
      <NSwipeApproveBar
        label={label}
        slideX={motion.slideX}
        slideWidth={motion.slideWidth}
        swipeDistance={swipeDistance}
        dragX={dragX}
        canSwipe={canSwipe}
        disabled={disabled}
        onSwipeComplete={completeSwipe}
      />
    </View>
  );
};

/**
 * The control itself takes no touches, so the content beneath stays usable wherever no child of it
 * lies.
 */
const styles = StyleSheet.create({
  control: { width: '100%', pointerEvents: 'box-none' },
  base: {
    position: 'absolute',
    top: waveHeight,
    bottom: 0,
    left: 0,
    right: 0,
    pointerEvents: 'none',
  },
  layer: { position: 'absolute', top: 0, left: 0, right: 0, height: waveContainerHeight },
});
