import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { VectorAnimation } from '~/platform/vectorAnimation/VectorAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { mapPull } from './pullMapping';

export type PullRefreshProps = {
  refreshing: boolean;
  /** The list's vertical offset. */
  scrollValue: SharedValue<number>;
  spinnerThemeType: 'light' | 'dark';
};

/** A spinner that comes into view and turns while a list is pulled, and by itself while it refreshes. */
export const PullRefresh = ({ refreshing, scrollValue, spinnerThemeType }: PullRefreshProps) => {
  const progress = useDerivedValue(() => mapPull(scrollValue.get()).progress);
  const row = useAnimatedStyle(() => {
    const { drop, opacity } = mapPull(scrollValue.get());
    return { opacity, transform: [{ translateY: drop }] };
  });
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.row, row]}>
        <VectorAnimation
          source={colorScheme.animations.spinners.secondarySpinner[spinnerThemeType]}
          progress={refreshing ? undefined : progress}
          style={styles.spinner}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  row: { position: 'absolute', top: -15, left: 0, right: 0, height: 30, alignItems: 'center' },
  spinner: { width: 30, height: 30 },
});
