/*
 * Draws the pill, its two texts and the knob, all placed by the shared values passed in. As the
 * drag goes on, the pill shrinks behind the knob and the texts fade. In `BUTTON_IDLE` the whole
 * pill is the button; in the other states the outer touchable steps back, and a press after a
 * success is left to the knob. The drag itself is not handled here: the parent lays a separate
 * track over the pill.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { swipeToApproveButtonId } from '~/core/functionalTestIds';
import { ACTIVE_OPACITY, ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { darken, parseHex, toHex } from '~/ui/components/theme/colorMath';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SwipeApproveKnob } from './SwipeApproveKnob';
import { SwipeApproveState } from './SwipeApproveState';
import {
  SWIPE_CONTAINER_HEIGHT,
  SWIPE_CONTAINER_HORIZONTAL_GAP,
  SWIPE_CONTAINER_MARGIN,
} from './swipeApproveMeasures';

type Props = {
  /**
   * The parent passes the derived drag, which also holds the pill at the right end while the
   * control lies flat. It is only read here.
   */
  dragX: SharedValue<number>;
  slideX: number;
  slideWidth: number;
  swipeDistance: number;
  state: SwipeApproveState;
  /**
   * 0 leaves the knob where the drag puts it, 1 moves it left by half the swipe distance.
   */
  centerAnimatedValue: SharedValue<number>;
  /**
   * 0 shows the prompt to swipe, 1 the text of the button.
   */
  buttonAnimatedValue: SharedValue<number>;
  disabledAnimatedValue: SharedValue<number>;
  gestureAnimationVisible: SharedValue<number>;
  iconAnimation: SharedValue<number>;
  label: string;
  buttonLabel: string;
  onButtonPress?: () => unknown;
  onSuccessPress?: () => unknown;
  disabled: boolean;
};

/** The pill with its knob. One of both is a button, depending on the state. */
export const NSwipeApproveButton = ({
  dragX,
  slideX,
  slideWidth,
  swipeDistance,
  state,
  centerAnimatedValue,
  buttonAnimatedValue,
  disabledAnimatedValue,
  gestureAnimationVisible,
  iconAnimation,
  label,
  buttonLabel,
  onButtonPress,
  onSuccessPress,
  disabled,
}: Props) => {
  const [isSuccessTouched, setIsSuccessTouched] = useState(false);
  // Without a handler the hook gets `undefined` rather than a function that does nothing. The
  // wrapper keeps the press event from reaching the handler.
  const pressButton = useSinglePress(onButtonPress && (() => onButtonPress()));
  const { action } = colorScheme.actionColors;
  const white = colorScheme.staticColors.white.color;
  const isButton = state === SwipeApproveState.BUTTON_IDLE;

  // The drag is clamped before the shift is added, so a finger that goes too far doesn't move the
  // knob off the track. With a distance of 235, a drag of 250 counts as 235, and fully centred the
  // knob stands at 117.5.
  const knobX = useDerivedValue(
    () =>
      (-swipeDistance / 2) * centerAnimatedValue.get() +
      Math.min(Math.max(dragX.get(), 0), swipeDistance),
  );
  // Dims pill, texts and knob together, down to `ACTIVE_OPACITY` when fully disabled.
  const contentStyle = useAnimatedStyle(() => ({
    opacity: interpolate(disabledAnimatedValue.get(), [0, 1], [1, ACTIVE_OPACITY]),
  }));
  // The left edge goes along with the knob while the width shrinks to the pill's height. With a
  // radius of half that height, a circle is left at the end of the swipe.
  const pillStyle = useAnimatedStyle(() => ({
    width: interpolate(
      dragX.get(),
      [0, swipeDistance],
      [slideWidth, SWIPE_CONTAINER_HEIGHT],
      Extrapolation.CLAMP,
    ),
    transform: [{ translateX: knobX.get() }],
  }));
  // The texts are gone halfway: for a distance of 235 they are half faded at 58.75 and invisible
  // from 117.5 on.
  const textsStyle = useAnimatedStyle(() => ({
    opacity: interpolate(dragX.get(), [0, swipeDistance / 2], [1, 0], Extrapolation.CLAMP),
  }));
  // Both texts lie in the same place, and their opacities add up to 1, so one turns into the
  // other.
  const labelStyle = useAnimatedStyle(() => ({ opacity: 1 - buttonAnimatedValue.get() }));
  const buttonLabelStyle = useAnimatedStyle(() => ({ opacity: buttonAnimatedValue.get() }));

  // Both texts stay mounted for the crossfade, so `aria-hidden` has to silence the one that the
  // state doesn't call for. While pending and after a success, that is both of them. Outside
  // `BUTTON_IDLE` an `activeOpacity` of 1 keeps a touch from dimming the pill.
  return (
    // The button of the success lies in here: it must not count as part of a disabled one.
    <TouchableOpacity
      accessible={isButton}
      focusable={isButton}
      accessibilityRole={isButton ? 'button' : undefined}
      accessibilityLabel={isButton ? buttonLabel : undefined}
      activeOpacity={isButton ? ACTIVE_OPACITY_SUBTLE : 1}
      disabled={isButton && disabled}
      onPress={isButton ? pressButton : undefined}
      testID={swipeToApproveButtonId}
      style={[styles.box, { left: slideX, right: slideX }]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, contentStyle]}>
        <Animated.View
          style={[
            styles.pill,
            {
              backgroundColor: isSuccessTouched
                ? toHex(darken(parseHex(action.bg.color), 6))
                : action.bg.color,
            },
            pillStyle,
          ]}
        />
        <Animated.View pointerEvents="none" style={[styles.texts, textsStyle]}>
          <Animated.View
            aria-hidden={state !== SwipeApproveState.SWIPE_IDLE}
            style={[styles.text, labelStyle]}
          >
            <TextPlain text={label} fontSize={14} color={white} />
          </Animated.View>
          <Animated.View aria-hidden={!isButton} style={[styles.text, buttonLabelStyle]}>
            <TextPlain text={buttonLabel} fontSize={16} color={white} />
          </Animated.View>
        </Animated.View>
        <SwipeApproveKnob
          knobX={knobX}
          dragX={dragX}
          swipeDistance={swipeDistance}
          centerAnimatedValue={centerAnimatedValue}
          buttonAnimatedValue={buttonAnimatedValue}
          disabledAnimatedValue={disabledAnimatedValue}
          gestureAnimationVisible={gestureAnimationVisible}
          iconAnimation={iconAnimation}
          isSuccess={state === SwipeApproveState.SUCCESS}
          onSuccessPress={onSuccessPress}
          onSuccessTouch={() => setIsSuccessTouched(true)}
        />
      </Animated.View>
    </TouchableOpacity>
  );
};

/**
 * `box` starts at the same top margin and `slideX` as the track in `NSwipeApproveBar`. Change them
 * together, or the finger no longer meets the knob it sees.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', top: SWIPE_CONTAINER_MARGIN, bottom: 0 },
  pill: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: SWIPE_CONTAINER_HEIGHT,
    borderRadius: SWIPE_CONTAINER_HEIGHT / 2,
  },
  texts: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: SWIPE_CONTAINER_HORIZONTAL_GAP,
  },
  text: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 4,
  },
});
