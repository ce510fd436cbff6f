import { StyleSheet, View } from 'react-native';
import { AxisLabel } from './AxisLabel';

export type AxisXLabel = { readonly x: number; readonly text: string; readonly isFirst: boolean };

const LABEL_SPACE = 120;

type Props = { labels: readonly AxisXLabel[]; color: string };

/** The labels of the time axis. The first one begins at its point, to stay inside the chart. */
export const AxisXTicks = ({ labels, color }: Props) =>
  labels.map(({ x, text, isFirst }) => (
    <View
      key={x}
      style={[
        styles.label,
        isFirst ? { left: x } : [styles.centered, { left: x - LABEL_SPACE / 2 }],
      ]}
    >
      <AxisLabel text={text} color={color} />
    </View>
  ));

const styles = StyleSheet.create({
  label: { position: 'absolute', top: 15 },
  centered: { width: LABEL_SPACE, alignItems: 'center' },
});
