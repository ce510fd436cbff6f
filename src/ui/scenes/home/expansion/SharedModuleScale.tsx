import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';

type Props = {
  children?: ReactNode;
  openValue: SharedValue<number>;
  scale: SharedValue<number>;
  onClose: () => void;
  fullHeight: number;
};

/** Keeps a content in its growing card, and draws the button that closes the card. */
export const SharedModuleScale = ({ children, openValue, scale, onClose, fullHeight }: Props) => {
  const { top } = useSafeAreaInsets();
  const { generalLabels } = useLabelProvider();
  const size = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: (scale.get() * fullHeight) / 2 + openValue.get() * (top - MODULE_BORDER_RADIUS),
      },
      { scale: scale.get() },
    ],
  }));
  const closerVisibility = useAnimatedStyle(() => ({ opacity: openValue.get() }));
  return (
    <Animated.View
      style={[
        styles.content,
        { height: fullHeight, top: -fullHeight / 2 - MODULE_BORDER_RADIUS },
        size,
      ]}
    >
      <View style={styles.fill}>{children}</View>
      <Animated.View style={[styles.closer, closerVisibility]}>
        <IconN80Button
          name="closeMedium"
          accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
          onPress={onClose}
        />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  content: { position: 'absolute', left: 0, right: 0 },
  fill: { flex: 1 },
  closer: { position: 'absolute', top: 20, right: 20 },
});
