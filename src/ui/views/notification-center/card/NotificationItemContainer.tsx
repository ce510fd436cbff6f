import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { InternalNotification } from '../internalNotifications';
import { CARD_HEIGHT } from '../stack/stackMeasures';
import { NotificationItem } from './NotificationItem';

type Props = {
  notification: InternalNotification;
  /** The card's place in the list. */
  posY: SharedValue<number>;
  offset: SharedValue<number>;
  expandedPos: number;
  translateX: Readonly<SharedValue<number>>;
  onPress: () => void;
  /** For those who can't swipe the card away. */
  onRemove: () => void;
};

export const NotificationItemContainer = ({
  notification,
  posY,
  offset,
  expandedPos,
  translateX,
  onPress,
  onRemove,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const [pressed, setPressed] = useState(false);
  const lift = useAnimatedStyle(() => ({ opacity: Math.abs(translateX.get()) / displayWidth }));
  // The deeper a card lies in the stack, the darker it is.
  const dim = useAnimatedStyle(() => {
    const depth = Math.min(Math.max(posY.get() / 500, 0), 1) / 2;
    return { opacity: depth * (1 - Math.min(offset.get() / expandedPos, 1)) };
  });
  const { white } = colorScheme.staticColors;
  const { header, body, accessibilityLabelImageAltText } = notification;
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.layer, styles.strongShadow, lift]} />
      <Pressable
        accessibilityRole="button"
        testID="notificationCard"
        accessibilityLabel={[accessibilityLabelImageAltText, header, body]
          .filter(Boolean)
          .join('. ')}
        accessibilityActions={[
          { name: 'remove', label: generalLabels.accessibilityNavigationCloseButton },
        ]}
        onAccessibilityAction={onRemove}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        onPress={useSinglePress(onPress)}
        style={[styles.card, { backgroundColor: white.color }]}
      >
        <NotificationItem notification={notification} height={CARD_HEIGHT} pressed={pressed} />
      </Pressable>
      <Animated.View
        style={[
          styles.layer,
          { backgroundColor: colorScheme.generatedColors.dashboardShadowColor },
          dim,
        ]}
      />
    </View>
  );
};

const RADIUS = 12;

const styles = StyleSheet.create({
  frame: { height: CARD_HEIGHT, marginHorizontal: 10 },
  layer: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, pointerEvents: 'none' },
  strongShadow: createDropShadow(
    { shadowOffset: { width: 0, height: 6 }, shadowRadius: 12, shadowOpacity: 0.4 },
    { elevation: 8 },
  ),
  card: {
    flex: 1,
    borderRadius: RADIUS,
    ...createDropShadow(
      { shadowOffset: { width: 0, height: 2 }, shadowRadius: 5, shadowOpacity: 0.2 },
      { elevation: 2 },
    ),
  },
});
