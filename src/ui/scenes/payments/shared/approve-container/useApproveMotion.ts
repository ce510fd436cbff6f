import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { sleep } from '~/base/helpers/sleep';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import {
  ENTER_DELAY,
  enterSpring,
  exchangeSpring,
  RECEIPT_PENDING_VALUE,
  SPRING_DURATION,
  swipeEnterAnimationConfig,
} from './approveMotion';

const SLIDE_DELAY = 400;
const LEAVE_DURATION = 300;
const RESPONSE_DELAY = 800;

const { UNDETERMINED, SWIPE_IDLE, BUTTON_IDLE, PENDING, SUCCESS, FAILURE } = SwipeApproveState;

const isIdle = (state: SwipeApproveState) => state === SWIPE_IDLE || state === BUTTON_IDLE;

/** Moves the content out for the response, and back when there is something to approve again. */
export const useApproveMotion = (
  approvalState: SwipeApproveState,
  showSwipeApprove: boolean,
  approve: () => unknown,
) => {
  const sceneEntering = useSharedValue(0);
  const content = useSharedValue(1);
  const response = useSharedValue(RECEIPT_PENDING_VALUE);
  const swipeSlide = useSharedValue(0);
  const [isResponseActive, setIsResponseActive] = useState(true);
  const isContentOut = useRef(false);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    swipeSlide.set(withDelay(SLIDE_DELAY, withSpring(showSwipeApprove ? 1 : 0, enterSpring)));
    swipeEnterAnimationConfig(sceneEntering, 1);
    const timer = setTimeout(() => {
      // By now the approval may have begun.
      if (!isContentOut.current) {
        setIsResponseActive(false);
      }
    }, ENTER_DELAY + SPRING_DURATION);
    return () => clearTimeout(timer);
  }, [showSwipeApprove, swipeSlide, sceneEntering]);

  const takeContentOut = () => {
    isContentOut.current = true;
    setIsResponseActive(true);
    content.set(withTiming(0, { duration: LEAVE_DURATION }));
  };

  const bringContentBack = (delay: number) => {
    isContentOut.current = false;
    content.set(withDelay(delay, withSpring(1, exchangeSpring)));
    // Whatever state has followed; by then the next approval may have begun, too.
    setTimeout(() => setIsResponseActive(isContentOut.current), delay + SPRING_DURATION);
  };

  const drawnState = useRef(approvalState);
  const followState = useEffectEvent((state: SwipeApproveState) => {
    const previous = drawnState.current;
    drawnState.current = state;
    if (previous === state) {
      return;
    }
    if ((state === PENDING || state === SUCCESS) && !isContentOut.current) {
      // Sent again without another swipe: the customer has only answered a question.
      takeContentOut();
    }
    if (state === SUCCESS) {
      response.set(withDelay(RESPONSE_DELAY, withSpring(1, exchangeSpring)));
    } else if (previous === PENDING && state === FAILURE) {
      response.set(withSpring(RECEIPT_PENDING_VALUE, exchangeSpring));
    } else if (previous === SUCCESS && state === UNDETERMINED) {
      response.set(withSpring(RECEIPT_PENDING_VALUE, exchangeSpring));
      bringContentBack(SPRING_DURATION);
    } else if ((previous === PENDING || previous === FAILURE) && isIdle(state)) {
      bringContentBack(0);
    }
  });
  useEffect(() => followState(approvalState), [approvalState]);

  const leaveAndApprove = async () => {
    if (isContentOut.current) {
      return;
    }
    takeContentOut();
    await sleep(LEAVE_DURATION);
    if (isOpen.current) {
      response.set(withSpring(RECEIPT_PENDING_VALUE, exchangeSpring));
      await approve();
    }
  };

  return { sceneEntering, content, response, swipeSlide, isResponseActive, leaveAndApprove };
};
