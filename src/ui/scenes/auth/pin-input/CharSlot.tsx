import { Animated, StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CharSlotStatus } from './pinInputStatus';
import { usePulse } from './usePulse';
import { useSlotTransitions } from './useSlotTransitions';

type Props = {
  index: number;
  totalCharSlots: number;
  status: CharSlotStatus;
  onAnimationComplete: () => void;
};

/** One dot of a PIN. */
export const CharSlot = (props: Props) => {
  const pulse = usePulse(props.status === CharSlotStatus.ACTIVE);
  const values = useSlotTransitions(props);
  const { scale, opacity, colorDefaultOpacity, colorActiveValue, colorReadyOpacity } = values;
  const plateOpacity = colorActiveValue.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0, 0.8, 1],
  });
  const actionColor = colorScheme.actionColors.action.bg.color;
  const ringOpacity = Animated.multiply(values.circleOpacity, pulse);
  return (
    <View style={styles.cell}>
      <Animated.View style={[styles.disc, { opacity, transform: [{ scale }] }]}>
        <Animated.View
          style={[
            styles.layer,
            {
              backgroundColor: colorScheme.foregroundColors.dark.shade1,
              opacity: colorDefaultOpacity,
            },
          ]}
        />
        <Animated.View
          style={[styles.layer, { backgroundColor: actionColor, opacity: colorReadyOpacity }]}
        />
        <Animated.View
          style={[
            styles.layer,
            styles.plate,
            { opacity: plateOpacity, transform: [{ scale: colorActiveValue }] },
          ]}
        />
        <Animated.View
          style={[styles.layer, styles.ring, { borderColor: actionColor, opacity: ringOpacity }]}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { width: 50, alignItems: 'center' },
  disc: { width: 40, height: 40 },
  layer: { ...StyleSheet.absoluteFill, borderRadius: 20 },
  plate: { backgroundColor: colorScheme.staticColors.white.color },
  ring: { borderWidth: 1 },
});
