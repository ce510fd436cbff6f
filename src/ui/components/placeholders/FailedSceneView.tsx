import { StyleSheet, View } from 'react-native';
import { FailedListPlaceholder } from './FailedListPlaceholder';

/** In the middle of a screen that has nothing else to show, as it couldn't be read. */
export const FailedSceneView = ({ error }: { error: unknown }) => (
  <View style={styles.view}>
    <FailedListPlaceholder error={error} />
  </View>
);

const styles = StyleSheet.create({ view: { flex: 1, justifyContent: 'center' } });
