import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { springConfig } from '~/ui/components/animation/springConfig';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { NotificationItemContainer } from '../card/NotificationItemContainer';
import { NotificationSwipeItem } from '../card/NotificationSwipeItem';
import type { InternalNotification } from '../internalNotifications';
import { CARD_BOX_HEIGHT, calcXYZTransform } from './calcXYZTransform';
import { SLOT_HEIGHT, VISIBLE_CARDS } from './stackMeasures';

const START_POSITION = 600;
/** The customer sees the home screen first. */
const ENTRY_DELAY = 2000;
const DELAY_BETWEEN_CARDS = 100;
const stackSpring = springConfig({ damping: 400, stiffness: 4000, mass: 20 });

type Props = {
  notification: InternalNotification;
  index: number;
  count: number;
  /** Counted from the front; nothing for a card on its way out. */
  place: number | undefined;
  isTouchable: boolean;
  offset: SharedValue<number>;
  expandedPos: number;
  /** From 0 to 1 while all cards are cleared away. */
  clearing: SharedValue<number>;
  /** Called when the last card that is seen has come into its place. */
  onEntered: () => void;
  onDismiss: () => void;
  onRemove: () => void;
  onPress: () => void;
};

export const StackedCard = ({
  notification,
  index,
  count,
  place,
  isTouchable,
  offset,
  expandedPos,
  clearing,
  onEntered,
  onDismiss,
  onRemove,
  onPress,
}: Props) => {
  const posY = useSharedValue(START_POSITION);
  const hasEntered = useRef(false);

  const moveTo = useEffectEvent((target: number) => {
    const delay = DELAY_BETWEEN_CARDS * index;
    if (hasEntered.current) {
      posY.set(withDelay(delay, withSpring(target, stackSpring)));
      return;
    }
    hasEntered.current = true;
    if (index >= VISIBLE_CARDS) {
      posY.set(target);
      return;
    }
    const isLast = index === Math.min(count, VISIBLE_CARDS) - 1;
    posY.set(
      withDelay(
        ENTRY_DELAY + delay,
        withSpring(target, stackSpring, () => {
          if (isLast) {
            scheduleOnRN(onEntered);
          }
        }),
      ),
    );
  });
  useEffect(() => {
    if (place !== undefined) {
      moveTo(place * SLOT_HEIGHT);
    }
  }, [place]);

  const stand = useAnimatedStyle(() => {
    const { opacity, scale, translateY } = calcXYZTransform(posY.get(), offset.get() / expandedPos);
    // The last card goes first.
    const clearedAt = (count - index) / count;
    return {
      opacity: opacity * Math.max(1 - clearing.get() / clearedAt, 0),
      transform: [{ translateY }, { scale }],
    };
  });
  return (
    <Animated.View
      {...useHiddenLayer(!isTouchable, 'box-none')}
      style={[styles.box, { zIndex: count - index }, stand]}
    >
      <NotificationSwipeItem enabled={isTouchable} onDismiss={onDismiss} allowRemove={onRemove}>
        {(translateX) => (
          <NotificationItemContainer
            notification={notification}
            posY={posY}
            offset={offset}
            expandedPos={expandedPos}
            translateX={translateX}
            onPress={onPress}
            onRemove={onRemove}
          />
        )}
      </NotificationSwipeItem>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, right: 0, height: CARD_BOX_HEIGHT },
});
