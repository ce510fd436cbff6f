import { StyleSheet, View } from 'react-native';
import { FailedListPlaceholder, type FailedPlaceholderProps } from './FailedListPlaceholder';

/** In the middle of a screen that has nothing else to show, as it couldn't be read. */
export const FailedSceneView = (props: Omit<FailedPlaceholderProps, 'color'>) => (
  <View style={styles.view}>
    <FailedListPlaceholder {...props} />
  </View>
);

const styles = StyleSheet.create({ view: { flex: 1, justifyContent: 'center' } });
