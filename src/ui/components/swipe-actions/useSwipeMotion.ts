import { useLayoutEffect, useRef, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptics } from '~/platform/haptics/haptics';
import { cancelPress } from '~/platform/press/cancelPress';
import { springConfig } from '~/ui/components/animation/springConfig';

const RELEASE_VELOCITY = -20;
/** Milliseconds after which a finger that hasn't moved holds the row still. */
const REST = 100;

const rowSpring = springConfig({ stiffness: 500, damping: 500, mass: 3 });
const springConfigAutoTrigger = springConfig({ stiffness: 1500, damping: 500, mass: 3 });

const triggerHapticFeedBack = () => haptics.trigger('impactMedium');

type Options = {
  id: string;
  actionCount: number;
  selectedSwipeId: string | undefined;
  onSelectedSwipeIdChange: (id: string | undefined) => void;
  disabled: boolean;
  /** Where a release fires the first action. */
  threshold: number;
  openPosition: number;
  fireFirstAction: () => void;
};

/** Moves one row of a list in which at most one is open. */
export const useSwipeMotion = ({
  id,
  actionCount,
  selectedSwipeId,
  onSelectedSwipeIdChange,
  disabled,
  threshold,
  openPosition,
  fireFirstAction,
}: Options) => {
  const drag = useSharedValue(0);
  const start = useSharedValue(0);
  const movedAt = useSharedValue(0);
  /** Releasing the row now fires the first action. */
  const autoTriggerCharged = useSharedValue(false);
  const charge = useSharedValue(0);
  /** The actions are drawn only while they can be seen. */
  const [isMoved, setIsMoved] = useState(false);

  const setCharged = (isCharged: boolean) => {
    'worklet';
    autoTriggerCharged.set(isCharged);
    charge.set(withSpring(isCharged ? 1 : 0, springConfigAutoTrigger));
  };

  const close = () => {
    'worklet';
    drag.set(
      withSpring(0, rowSpring, (isFinished) => {
        if (isFinished) {
          setCharged(false);
          scheduleOnRN(setIsMoved, false);
        }
      }),
    );
  };

  const claim = () => {
    setIsMoved(true);
    onSelectedSwipeIdChange(id);
  };

  const gesture = usePanGesture({
    // Browsers still scroll the list. Said here, it survives a change of the gesture's settings.
    // @ts-expect-error Only the detector's types know it.
    touchAction: 'pan-y',
    enabled: !disabled,
    activeOffsetX: [-10, 10],
    onActivate: () => {
      start.set(drag.get());
      scheduleOnRN(claim);
    },
    onUpdate: ({ translationX }) => {
      const offset = start.get() + translationX;
      movedAt.set(Date.now());
      drag.set(offset);
      const isPastThreshold = actionCount > 0 && offset < threshold;
      if (isPastThreshold !== autoTriggerCharged.get()) {
        setCharged(isPastThreshold);
        scheduleOnRN(triggerHapticFeedBack);
      }
    },
    onDeactivate: ({ velocityX: lastVelocity, canceled }) => {
      // Browsers still tell the speed of the last movement.
      const velocityX = Date.now() - movedAt.get() > REST ? 0 : lastVelocity;
      scheduleOnRN(cancelPress);
      if (!canceled && autoTriggerCharged.get()) {
        scheduleOnRN(fireFirstAction);
      } else if (!canceled && actionCount > 0 && velocityX < RELEASE_VELOCITY) {
        drag.set(withSpring(openPosition, { ...rowSpring, velocity: velocityX }));
      } else {
        close();
      }
    },
  });

  const isSelected = selectedSwipeId === id;
  const previous = useRef({ id, isSelected, actionCount });
  useLayoutEffect(() => {
    const before = previous.current;
    previous.current = { id, isSelected, actionCount };
    if (before.id !== id) {
      // The list uses the row for another item.
      drag.set(0);
      charge.set(0);
      autoTriggerCharged.set(false);
      setIsMoved(false);
    } else if (
      isMoved &&
      ((before.isSelected && !isSelected) || before.actionCount !== actionCount || disabled)
    ) {
      close();
    }
  });

  const closeAfterAction = () => {
    if (!autoTriggerCharged.get()) {
      triggerHapticFeedBack();
    }
    close();
    onSelectedSwipeIdChange(undefined);
  };

  return { gesture, drag, charge, isMoved, closeAfterAction };
};
