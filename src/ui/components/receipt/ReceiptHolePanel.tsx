import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const radius = 11;

type CornerProps = { path: string; color: string };

const Corner = ({ path, color }: CornerProps) => (
  <Svg width={radius} height={radius}>
    <Path d={path} fill={color} />
  </Svg>
);

type RowProps = { left: string; right: string; color: string };

const Row = ({ left, right, color }: RowProps) => (
  <View style={styles.row}>
    <Corner path={left} color={color} />
    <View style={[styles.middle, { backgroundColor: color }]} />
    <Corner path={right} color={color} />
  </View>
);

type Props = { upperColor?: string; bottomColor?: string };

/** The seam between the halves of a receipt, with a punched hole at each end. */
export const ReceiptHolePanel = ({
  upperColor = colorScheme.staticColors.white.color,
  bottomColor = colorScheme.mutedColors.mute1.bg.color,
}: Props) => (
  <View style={styles.panel}>
    <Row
      left="M0 0 C 5.5 0 11 5.5 11 11 L 11 0 Z"
      right="M11 0 C 5.5 0 0 5.5 0 11 L 0 0 Z"
      color={upperColor}
    />
    <Row
      left="M11 0 C 11 5.5 5.5 11 0 11 L 11 11 Z"
      right="M0 0 C 0 5.5 5.5 11 11 11 L 0 11 Z"
      color={bottomColor}
    />
  </View>
);

const styles = StyleSheet.create({
  panel: { height: 2 * radius, zIndex: 2, overflow: 'hidden' },
  row: { flexDirection: 'row', height: radius },
  middle: { flex: 1 },
});
