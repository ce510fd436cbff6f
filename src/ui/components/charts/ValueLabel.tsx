import { StyleSheet, View } from 'react-native';
import { AxisLabel } from './AxisLabel';

type Props = { text: string; y: number; color: string; backgroundColor: string; right?: number };

/** A value of an axis, on a plate that keeps it readable over the chart. */
export const ValueLabel = ({ text, y, color, backgroundColor, right = 0 }: Props) => (
  <View style={[styles.label, { top: y - 7, right }]}>
    <View style={[styles.plate, { backgroundColor }]} />
    <AxisLabel text={text} color={color} />
  </View>
);

const styles = StyleSheet.create({
  label: { position: 'absolute', paddingHorizontal: 3, paddingVertical: 1 },
  plate: { ...StyleSheet.absoluteFill, borderRadius: 6, opacity: 0.8 },
});
