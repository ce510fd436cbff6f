import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { clipped } from '~/ui/components/layout/clipped';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { NSwipeApprove } from '~/ui/components/swipe-approve/NSwipeApprove';
import type { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useApproveMotion } from './useApproveMotion';

const CONTROL_HEIGHT = 150;
const CONTROL_BOTTOM = -18;
const CONTROL_TRAVEL = 240;
const EXIT_DELAY = 180;

type Props = {
  /** Gets how far the content has entered, and how far it is there; both from 0 to 1. */
  renderContent: (
    sceneEntering: SharedValue<number>,
    content: SharedValue<number>,
    isUIBlocked: boolean,
  ) => ReactNode;
  /** Gets how far the response is there, from 0 to 1. */
  renderResponse: (response: SharedValue<number>) => ReactNode;
  approvalState: SwipeApproveState;
  swipeApproveText: string;
  buttonLabel: string;
  /** Called when the content has left. */
  onSwipeApprove: () => unknown;
  onExitPayment: () => void;
  onUndeterminedAnimationComplete?: () => void;
  /** Turn it off while there is something wrong with the content. */
  showSwipeApprove?: boolean;
};

/** An approval on one page: something to look at, a swipe, and the bank's response in its place. */
export const PaymentApproveContainer = ({
  renderContent,
  renderResponse,
  approvalState,
  swipeApproveText,
  buttonLabel,
  onSwipeApprove,
  onExitPayment,
  onUndeterminedAnimationComplete,
  showSwipeApprove = true,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const [isUIBlocked, setIsUIBlocked] = useState(false);
  const { sceneEntering, content, response, swipeSlide, isResponseActive, leaveAndApprove } =
    useApproveMotion(approvalState, showSwipeApprove, onSwipeApprove);

  const exitTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(exitTimer.current), []);
  const closeDrawerAndExitPayment = () => {
    clearTimeout(exitTimer.current);
    exitTimer.current = setTimeout(onExitPayment, EXIT_DELAY);
  };

  const controlPlace = useAnimatedStyle(() => ({
    transform: [{ translateY: CONTROL_TRAVEL * (1 - swipeSlide.get()) }],
  }));
  return (
    <View style={styles.container}>
      <View {...useHiddenLayer(!isResponseActive)} style={StyleSheet.absoluteFill}>
        {renderResponse(response)}
      </View>
      <View
        {...useHiddenLayer(isResponseActive)}
        style={[StyleSheet.absoluteFill, isScreenReaderEnabled && styles.aboveControl]}
      >
        {renderContent(sceneEntering, content, isUIBlocked)}
      </View>
      <Animated.View
        pointerEvents={isUIBlocked ? 'none' : 'box-none'}
        style={[styles.control, controlPlace]}
      >
        <NSwipeApprove
          state={approvalState}
          height={CONTROL_HEIGHT}
          label={swipeApproveText}
          buttonLabel={buttonLabel}
          onSwipeComplete={leaveAndApprove}
          onButtonPress={leaveAndApprove}
          onSuccessPress={closeDrawerAndExitPayment}
          onBlockUI={setIsUIBlocked}
          onUndeterminedAnimationComplete={onUndeterminedAnimationComplete}
          isScreenReaderEnabled={isScreenReaderEnabled}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1, overflow: clipped },
  control: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: CONTROL_BOTTOM,
    height: CONTROL_HEIGHT,
  },
  // See `useRoomForApproval`.
  aboveControl: { bottom: CONTROL_HEIGHT + CONTROL_BOTTOM },
});
