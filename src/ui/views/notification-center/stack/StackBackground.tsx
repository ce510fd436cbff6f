import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { BlurView } from '~/platform/blur/BlurView';
import { platformSelect } from '~/ui/components/layout/platformSelect';

type Props = { offset: SharedValue<number>; expandedPos: number };

const canBlur = platformSelect({ ios: true, android: false, web: false });

/** Darkens the home screen as the list is drawn up. */
export const StackBackground = ({ offset, expandedPos }: Props) => {
  const fade = useAnimatedStyle(() => ({ opacity: offset.get() / expandedPos }));
  return canBlur ? (
    <BlurView tint="dark" intensity={50} style={[styles.layer, fade]} />
  ) : (
    <Animated.View style={[styles.layer, styles.fill, fade]} />
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fill: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
