import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  label?: string;
  value?: string;
  unit?: string;
  color?: string;
  unitWidth?: number;
  /** Drawn before the value. */
  valueComponent?: () => ReactNode;
};

/** A figure with its unit, below others of its kind. */
export const LabelValueUnitRow = ({
  label,
  value,
  unit,
  color = colorScheme.foregroundColors.dark.color,
  unitWidth = 28,
  valueComponent,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <TextPlain text={label} fontSize={13} color={color} numberOfLines={1} />
    </View>
    {valueComponent?.()}
    <TextPlain text={value} fontSize={13} fontWeight="black" color={color} />
    <View style={[styles.unit, { minWidth: unitWidth }]}>
      <TextPlain text={unit} fontSize={13} color={color} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  label: { flex: 1, paddingRight: 10 },
  unit: { marginLeft: 5, alignItems: 'flex-start' },
});
