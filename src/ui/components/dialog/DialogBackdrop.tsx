import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { BlurView } from '~/platform/blur/BlurView';
import type { DialogMotion } from './useDialogMotion';

type Props = {
  motion: DialogMotion;
  /** How far the dialog is dragged when nothing is left of the backdrop. */
  dragRange: number;
  intensity: number;
  tint: 'light' | 'dark';
};

export const DialogBackdrop = ({ motion, dragRange, intensity, tint }: Props) => {
  const opacity = useAnimatedStyle(() => ({
    opacity: motion.entry.get() * (1 - motion.drag.get() / dragRange),
  }));
  return (
    <BlurView
      intensity={intensity}
      tint={tint}
      style={[StyleSheet.absoluteFill, styles.untouchable, opacity]}
    />
  );
};

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
