import { StyleSheet, View } from 'react-native';
import type { DecimalDescription } from '~/api/types/money';
import { Label } from './Label';
import { TextPercentageDeltaPlain } from './TextPercentageDeltaPlain';

type Props = { label: string; decimalDescription?: DecimalDescription };

/** A change in per cent under its caption, as a column of a list. */
export const DeltaTermValue = ({ label, decimalDescription }: Props) => (
  <View style={styles.column}>
    <Label text={label} />
    <TextPercentageDeltaPlain
      decimalDescription={decimalDescription}
      fontWeight="bold"
      fontSize={13}
    />
  </View>
);

const styles = StyleSheet.create({ column: { flex: 1, justifyContent: 'flex-end' } });
