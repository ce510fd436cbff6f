import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Each sample in the middle of a row of its own. */
export const SampleRows = ({ children }: { children: ReactNode }) =>
  Children.map(children, (sample) => <View style={styles.row}>{sample}</View>);

/** Samples side by side. */
export const SampleRow = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, styles.spread]}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', padding: 10 },
  spread: { flexWrap: 'wrap', gap: 10 },
});
