import { StyleSheet, View } from 'react-native';
import { Spinner } from '~/ui/components/loading/Spinner';

export const TinkStatusSpinner = () => (
  <View style={styles.area}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%' },
});
