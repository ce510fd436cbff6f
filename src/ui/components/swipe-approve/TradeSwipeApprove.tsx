import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useArrival } from '~/platform/inert/useInert';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { useSetScreenReaderFocusOnMount } from '~/ui/components/accessibility/screenReaderFocus';
import { springConfig } from '~/ui/components/animation/springConfig';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { useApprovalBarHeight, useRoomForApproval } from './approvalBar';
import { NSwipeApprove } from './NSwipeApprove';
import type { SwipeApproveState } from './SwipeApproveState';
import { WAVE_SHADOW_HEIGHT } from './swipeApproveMeasures';

type Props = {
  swipeApproveState: SwipeApproveState;
  show: boolean;
  /** See `onSwipeComplete` of the control: it must change the state. */
  onSwipeApprove: () => unknown;
  onSwipeSuccessButtonPress: () => unknown;
  label: string;
  buttonLabel: string;
  onButtonPress?: () => unknown;
  disabled?: boolean;
  /** It comes up in the place of a button: whoever has pressed that is led here. */
  replacesButton?: boolean;
};

/** Stops where it should: a bar that rose higher would show what is behind it. */
const barSpring = springConfig({ damping: 20 });
/** A form knows only after its first drawing that it isn't complete. */
const RISE_DELAY = 50;

const ignoreBlockedUI = () => undefined;

/** The swipe at the bottom of a form, which fills the rest; it comes up when there is something to approve. */
export const TradeSwipeApprove = ({
  swipeApproveState,
  show,
  onSwipeApprove,
  onSwipeSuccessButtonPress,
  label,
  buttonLabel,
  onButtonPress,
  disabled,
  replacesButton = false,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const height = useApprovalBarHeight();
  const slide = useSharedValue(0);

  useEffect(() => {
    const timer = setTimeout(
      () => slide.set(withSpring(show ? 1 : 0, barSpring)),
      show ? RISE_DELAY : 0,
    );
    return () => clearTimeout(timer);
  }, [slide, show]);

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: (height + WAVE_SHADOW_HEIGHT) * (1 - slide.get()) }],
  }));

  const layer = useHiddenLayer(!show, 'box-none');
  const arrival = useArrival(!show, { name: label });
  const bar = useRef<ComponentRef<typeof Animated.View>>(null);
  useSetScreenReaderFocusOnMount(bar, show && replacesButton);

  return (
    <>
      <View style={{ height: useRoomForApproval(show) }} />
      <Animated.View
        {...layer}
        // Browsers and phones lead there in ways of their own.
        ref={replacesButton ? (arrival ?? bar) : layer.ref}
        style={[styles.bar, position]}
      >
        <NSwipeApprove
          state={swipeApproveState}
          height={height}
          label={label}
          buttonLabel={buttonLabel}
          onSwipeComplete={onSwipeApprove}
          onButtonPress={onButtonPress}
          onSuccessPress={onSwipeSuccessButtonPress}
          onBlockUI={ignoreBlockedUI}
          isScreenReaderEnabled={isScreenReaderEnabled}
          disabled={disabled}
        />
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, width: '100%' },
});
