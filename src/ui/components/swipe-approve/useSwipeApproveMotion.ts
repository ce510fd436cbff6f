import { useEffect, useEffectEvent, useRef } from 'react';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { SwipeApproveState } from './SwipeApproveState';
import {
  getActiveAnimatedValue,
  getButtonAnimatedValue,
  getCenterAnimatedValue,
  getDisabledAnimatedValue,
} from './swipeApproveMeasures';
import { getSwipeApproveTransition, type LookChange } from './swipeApproveTransitions';
import { swipeApproveSpring, useSpringMovement } from './useSpringMovement';
import { useSwipeApproveIcons } from './useSwipeApproveIcons';
import { useSwipeApproveProps } from './useSwipeApproveProps';

type Options = {
  state: SwipeApproveState;
  disabled: boolean;
  onBlockUI: (isBlocked: boolean) => void;
  onUndeterminedAnimationComplete?: () => void;
};

/** Moves the control from look to look as its form changes the state. */
export const useSwipeApproveMotion = ({
  state,
  disabled,
  onBlockUI,
  onUndeterminedAnimationComplete,
}: Options) => {
  const measures = useSwipeApproveProps(state);
  const { dragX, waveHeightAnimation, swipeDistance } = measures;
  const activeAnimatedValue = useSharedValue(getActiveAnimatedValue(state));
  const buttonAnimatedValue = useSharedValue(getButtonAnimatedValue(state));
  const centerAnimatedValue = useSharedValue(getCenterAnimatedValue(state));
  const disabledAnimatedValue = useSharedValue(getDisabledAnimatedValue(state, disabled));
  const { changeIcon, gestureAnimationVisible, iconAnimation } = useSwipeApproveIcons();
  const { move, interrupt } = useSpringMovement();
  const reportBlocked = useEffectEvent(onBlockUI);
  const reportSunk = useEffectEvent(() => onUndeterminedAnimationComplete?.());

  const rise = (buttonValue: 0 | 1) => {
    buttonAnimatedValue.set(buttonValue);
    move(
      [
        [activeAnimatedValue, 1],
        [centerAnimatedValue, 0],
        [waveHeightAnimation, 1],
        [dragX, 0],
      ],
      () => reportBlocked(false),
    );
  };

  const sink = (followUp?: () => void) => {
    // What is interrupted unblocks the screen, so it has to end first.
    interrupt();
    reportBlocked(true);
    move(
      [
        [activeAnimatedValue, 0],
        [centerAnimatedValue, 1],
        [waveHeightAnimation, 0],
      ],
      (isInterrupted) => {
        // The state that interrupted it has a look of its own.
        if (!isInterrupted) {
          dragX.set(0);
          followUp?.();
        }
        reportSunk();
        reportBlocked(false);
      },
    );
  };

  const toBubble = () =>
    move([
      [buttonAnimatedValue, 0],
      [activeAnimatedValue, 1],
      [centerAnimatedValue, 1],
      [waveHeightAnimation, 1],
      [dragX, swipeDistance],
    ]);

  const lookChanges: Record<LookChange, () => void> = {
    toIdleState: () => rise(0),
    toButtonState: () => rise(1),
    toUndeterminedState: () => sink(),
    toBubble,
    fromButtonToIdleState: () =>
      sink(() => {
        gestureAnimationVisible.set(1);
        rise(0);
      }),
    fromIdleToButtonState: () => sink(() => rise(1)),
  };

  const drawnState = useRef(state);
  const followState = useEffectEvent((nextState: SwipeApproveState) => {
    const { look, icon } = getSwipeApproveTransition(drawnState.current, nextState);
    drawnState.current = nextState;
    if (look) {
      lookChanges[look]();
    }
    if (icon) {
      changeIcon(icon);
    }
  });
  useEffect(() => followState(state), [state]);

  const isIdle = state === SwipeApproveState.SWIPE_IDLE || state === SwipeApproveState.BUTTON_IDLE;
  const disabledTarget = disabled && isIdle ? 1 : 0;
  useEffect(() => {
    disabledAnimatedValue.set(withSpring(disabledTarget, swipeApproveSpring));
  }, [disabledAnimatedValue, disabledTarget]);

  return {
    ...measures,
    activeAnimatedValue,
    buttonAnimatedValue,
    centerAnimatedValue,
    disabledAnimatedValue,
    gestureAnimationVisible,
    iconAnimation,
    startPending: () => {
      toBubble();
      changeIcon('playPending');
    },
  };
};
