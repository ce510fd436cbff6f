/*
 * Holds the springs and the shadow that the drag and drop views share.
 */
import { StyleSheet } from 'react-native';
import { withSpring } from 'react-native-reanimated';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';

/**
 * The springs with these thresholds run between 0 and 1, so rest is judged in hundredths.
 */
const restThresholds = { restDisplacementThreshold: 0.01, restSpeedThreshold: 0.01 };

const colorAnimationSpring = { stiffness: 1500, damping: 500, mass: 3, ...restThresholds };
/**
 * Damping is far above the critical 2·√(600·3), about 85, so a wave opens without bouncing.
 */
export const pivotWaveSpringConfig = { stiffness: 600, damping: 500, mass: 3, ...restThresholds };
export const softSpring = { stiffness: 600, damping: 200, mass: 1 };

export const withItemBackgroundColorSpring = (isActive: boolean) => {
  'worklet';
  // This is an animation, to be returned from a derived value.
  return withSpring(isActive ? 1 : 0, colorAnimationSpring);
};

export const dragDropStyles = StyleSheet.create({
  shadow: createDropShadow(
    {
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 2 },
      shadowRadius: 3,
      shadowOpacity: 0.2,
    },
    { elevation: 5 },
  ),
});
