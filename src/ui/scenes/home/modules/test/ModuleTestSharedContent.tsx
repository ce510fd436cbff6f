/*
 * Makes the opening of a card visible for tests. The two heights fix where the marks stand, and
 * the open value moves the lower mark without a new render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ModuleSharedContentProps } from '~/ui/scenes/home/modules/DashboardModule';

/**
 * Also taken off the square's top, so that its lower edge meets the closed height.
 */
const BAR_WIDTH = 20;

/** A bar as high as the closed card, and a square that marks the lower end of the growing one. */
export const ModuleTestSharedContent = ({
  semiHeight,
  fullheight,
  openValue,
}: ModuleSharedContentProps) => {
  // With heights of 200 and 600, an open value of 0.5 moves the square 0.5 × 400 = 200 down, and 1
  // brings it to the full height.
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateY: (openValue?.get() ?? 0) * (fullheight - semiHeight) }],
  }));
  return (
    <View style={styles.content}>
      <View style={[styles.mark, { top: 0, height: semiHeight }]} />
      <Animated.View
        style={[styles.mark, { top: semiHeight - BAR_WIDTH, height: BAR_WIDTH }, movement]}
      />
      <TextPlain text="Module" fontWeight="black" color="red" />
      <View style={styles.rest}>
        <View style={styles.box} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, padding: 20 },
  mark: {
    position: 'absolute',
    left: 60,
    width: BAR_WIDTH,
    backgroundColor: 'rgba(0, 0, 255, 0.5)',
  },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { width: 200, height: 100, backgroundColor: 'rgba(0, 100, 80, 0.5)' },
});
