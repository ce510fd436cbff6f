import { useCallback, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { cancelPress } from '~/platform/press/cancelPress';
import { springConfig } from '~/ui/components/animation/springConfig';
import { STACKHEIGHT } from './stackMeasures';

const NotificationHolderState = { EXPANDED: 'Expanded', STACK: 'Stack' } as const;
type NotificationHolderState =
  (typeof NotificationHolderState)[keyof typeof NotificationHolderState];

const expandSpring = springConfig({ damping: 1000, stiffness: 5000, mass: 2 });
const collapseSpring = springConfig({ damping: 3500, stiffness: 500 });

/** How far a flick goes on, in seconds at the speed of its end. */
const THROW_TIME = 0.06;
/** The part of the list that has to be drawn up for the rest to follow. */
const EXPANDING_PART = 0.3;

/** Draws the stack up into a list, and back. */
export const useHolderMotion = (fullHeight: number, isReady: boolean) => {
  const expandedPos = STACKHEIGHT - fullHeight;
  /** 0 as a stack, `expandedPos` as a list. */
  const offset = useSharedValue(0);
  const [state, setState] = useState<NotificationHolderState>(NotificationHolderState.STACK);
  const [isMoving, setIsMoving] = useState(false);
  const isExpanded = state === NotificationHolderState.EXPANDED;

  const rest = (newState: NotificationHolderState) => {
    setState(newState);
    setIsMoving(false);
  };

  const gesture = usePanGesture({
    // Browsers must not take the drag for a scroll, except in the list.
    // @ts-expect-error Only the detector's types know it.
    touchAction: isExpanded ? 'pan-y' : 'none',
    enabled: isReady && !isExpanded && !isMoving,
    activeOffsetY: [-20, 20],
    onUpdate: ({ translationY }) => {
      offset.set(translationY);
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      scheduleOnRN(cancelPress);
      scheduleOnRN(setIsMoving, true);
      const thrownTo = translationY + THROW_TIME * velocityY;
      const expands = !canceled && thrownTo <= -EXPANDING_PART * fullHeight;
      offset.set(
        withSpring(
          expands ? expandedPos : 0,
          { ...(expands ? expandSpring : collapseSpring), velocity: velocityY },
          () => {
            scheduleOnRN(
              rest,
              expands ? NotificationHolderState.EXPANDED : NotificationHolderState.STACK,
            );
          },
        ),
      );
    },
  });

  const collapse = useCallback(() => {
    setState(NotificationHolderState.STACK);
    setIsMoving(true);
    offset.set(
      withSpring(0, collapseSpring, () => {
        scheduleOnRN(setIsMoving, false);
      }),
    );
  }, [offset]);

  return { offset, expandedPos, isExpanded, gesture, collapse };
};
