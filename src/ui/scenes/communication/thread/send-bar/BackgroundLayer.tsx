import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Elsewhere the messages would be seen through the bar. */
const canFade = platformSelect({ ios: true, android: false, web: false });

/** Keeps the messages from showing behind the bar, and behind what moves with it. */
export const BackgroundLayer = ({ opacity }: { opacity: SharedValue<number> }) => {
  const { height } = useSafeAreaFrame();
  const fade = useAnimatedStyle(() => ({ opacity: canFade ? opacity.get() : 1 }));
  return (
    <Animated.View
      style={[
        styles.layer,
        { height, backgroundColor: colorScheme.mutedColors.mute1.bg.color },
        fade,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, top: 0, pointerEvents: 'none' },
});
