import { StyleSheet, View } from 'react-native';
import { Spinner } from '~/ui/components/loading/Spinner';

/** Shown for the moment in which a scene's code loads. */
export const SceneLoading = () => (
  <View testID="SceneLoading" style={styles.center}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
