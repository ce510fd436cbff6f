import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { isTouchScreen } from '~/platform/touchScreen/isTouchScreen';

/**
 * Browsers know no snapping interval, but points at which a list comes to rest. A mouse wheel turns in
 * steps too small to get from one to the next, so they are for fingers only.
 */
const isSupported = () => Platform.OS === 'web' && isTouchScreen();

export const getSnappingStyle = () => isSupported() && styles.list;

type Props = {
  interval: number;
  /** Of what the list shows. */
  length: number;
};

export const SnapPoints = ({ interval, length }: Props) =>
  isSupported()
    ? Array.from({ length: Math.ceil(length / interval) }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a point is its position
        <View key={index} style={[styles.point, { top: index * interval }]} />
      ))
    : null;

const styles = StyleSheet.create({
  list: { scrollSnapType: 'y mandatory' } as ViewStyle,
  point: {
    position: 'absolute',
    width: 1,
    height: 1,
    pointerEvents: 'none',
    scrollSnapAlign: 'start',
  } as ViewStyle,
});
