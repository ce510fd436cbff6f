import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { VectorAnimation } from '~/platform/vectorAnimation/VectorAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  getMotion,
  initialProgress,
  type PendingSuccessSpinnerStatus,
} from './pendingSuccessMotion';

const clamp = (progress: number) => {
  'worklet';
  return Math.max(0, Math.min(progress, 1));
};

/** Spins while something is done, and ends with a mark of success. */
export const PendingSuccessSpinner = ({ status }: { status: PendingSuccessSpinnerStatus }) => {
  const progress = useSharedValue<number>(initialProgress[status]);
  const pendingProgress = useDerivedValue(() => clamp(progress.get() - 1));
  const successProgress = useDerivedValue(() => clamp(progress.get() - 2));

  const previousStatus = useRef<PendingSuccessSpinnerStatus>(undefined);
  useEffect(() => {
    const motion = getMotion(previousStatus.current, status);
    previousStatus.current = status;
    if (!motion) {
      return;
    }
    if (motion.from !== undefined) {
      progress.set(motion.from);
    }
    const move = withTiming(motion.to, { duration: motion.duration });
    progress.set(motion.isRepeated ? withRepeat(move, -1) : move);
  }, [status, progress]);

  const { transferPending, transferSuccess } = colorScheme.animations.paymentButtonGreen;
  return (
    <View style={styles.box}>
      <VectorAnimation
        source={transferPending}
        progress={pendingProgress}
        style={StyleSheet.absoluteFill}
      />
      <VectorAnimation
        source={transferSuccess}
        progress={successProgress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};

const styles = StyleSheet.create({ box: { width: 54, height: 54 } });
