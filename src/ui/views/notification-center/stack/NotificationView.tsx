import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { InternalNotification } from '../internalNotifications';
import { NotificationHolder } from './NotificationHolder';
import { StackBackground } from './StackBackground';
import { StackedCard } from './StackedCard';
import { SLOT_HEIGHT } from './stackMeasures';
import { useHolderMotion } from './useHolderMotion';

type NotificationStackEntry = {
  id: string;
  entry: InternalNotification;
  /** It is on its way out, and the others close up. */
  dismissed: boolean;
};

type Props = {
  /** Read once: what is removed later leaves by itself. */
  data: readonly InternalNotification[];
  /** Of the list when it is drawn up. */
  fullHeight: number;
  onRemove: (notifications: readonly InternalNotification[]) => void;
  onOpen: (notification: InternalNotification) => void;
};

const CLEAR_ALL_DURATION = 300;

export const NotificationView = ({ data, fullHeight, onRemove, onOpen }: Props) => {
  const [stack, setStack] = useState<readonly NotificationStackEntry[]>(() =>
    data.map((entry) => ({ id: `${entry.type} ${entry.id}`, entry, dismissed: false })),
  );
  const [isReady, setIsReady] = useState(false);
  const holder = useHolderMotion(fullHeight, isReady);
  const clearing = useSharedValue(0);
  const { isExpanded, collapse } = holder;

  useEffect(() => {
    if (stack.length === 0) {
      collapse();
    }
  }, [stack.length, collapse]);

  const dismissItem = (id: string) =>
    setStack((entries) =>
      entries.map((item) => (item.id === id ? { ...item, dismissed: true } : item)),
    );
  const removeItem = ({ id, entry }: NotificationStackEntry) => {
    setStack((entries) => entries.filter((item) => item.id !== id));
    onRemove([entry]);
  };
  const empty = () => setStack([]);
  const clearAll = () => {
    clearing.set(
      withTiming(1, { duration: CLEAR_ALL_DURATION }, () => {
        scheduleOnRN(empty);
      }),
    );
    collapse();
    onRemove(stack.map(({ entry }) => entry));
  };

  const remaining = stack.filter(({ dismissed }) => !dismissed);
  return (
    <View style={styles.layer}>
      <StackBackground offset={holder.offset} expandedPos={holder.expandedPos} />
      {stack.length > 0 && (
        <NotificationHolder
          {...holder}
          fullHeight={fullHeight}
          contentHeight={stack.length * SLOT_HEIGHT + 40}
          isReady={isReady}
          onClearAll={clearAll}
        >
          {stack.map((item, index) => (
            <StackedCard
              key={item.id}
              notification={item.entry}
              index={index}
              count={stack.length}
              // Those on their way out take no room, and nobody waits behind the front card.
              place={item.dismissed ? undefined : remaining.indexOf(item)}
              isTouchable={isReady && (isExpanded || item === remaining[0])}
              offset={holder.offset}
              expandedPos={holder.expandedPos}
              clearing={clearing}
              onEntered={() => setIsReady(true)}
              onDismiss={() => dismissItem(item.id)}
              onRemove={() => removeItem(item)}
              onPress={() => onOpen(item.entry)}
            />
          ))}
        </NotificationHolder>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
