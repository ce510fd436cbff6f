import { StyleSheet, View } from 'react-native';
import { CboeLogo } from './CboeLogo';

/** Says where the prices above it come from. */
export const StockExchangeInfo = () => (
  <View style={styles.row}>
    <CboeLogo />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: 10 },
});
