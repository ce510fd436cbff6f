/*
 * Sets a second-level heading inside a margin; the properties go to the text unchanged, so callers
 * style the text and not the margin.
 */
import { StyleSheet, View } from 'react-native';
import type { TextPlainProps } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';

/** Stands above a group of samples. */
export const UICatalogHeader = (props: TextPlainProps) => (
  <View style={styles.header}>
    <Txt.H2 {...props} />
  </View>
);

/**
 * There is no bottom margin, so the space below is left to the samples.
 */
const styles = StyleSheet.create({ header: { marginHorizontal: 20, marginTop: 20 } });
