import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LARGE_HEADER_HEIGHT } from '~/ui/components/headers/largeHeaderMotion';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { TextBrand } from '~/ui/components/text/TextBrand';

/** In place of a list that has nothing in it, under a large header. */
export const ListPlaceholder = ({ text }: { text: string }) => (
  <View style={styles.space}>
    <View style={styles.above} />
    <TextBrand text={text} fontSizeName="rabbit" style={styles.text} />
    <View style={styles.below} />
  </View>
);

/** In place of a list that couldn't be read. */
export const FailedPlaceholder = (props: ComponentProps<typeof FailedSceneView>) => (
  <View style={styles.failed}>
    <FailedSceneView {...props} />
  </View>
);

const styles = StyleSheet.create({
  space: { flex: 1, paddingTop: LARGE_HEADER_HEIGHT, paddingHorizontal: '16%' },
  // Above the button for payments, also on a small phone.
  failed: { flex: 1, paddingTop: LARGE_HEADER_HEIGHT, paddingBottom: 60 },
  above: { flex: 3 },
  text: { textAlign: 'center' },
  below: { flex: 4 },
});
