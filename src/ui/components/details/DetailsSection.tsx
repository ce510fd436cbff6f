/*
 * Lays out a padded section with an optional centred heading, announced as a header to screen
 * readers. An absent or empty title leaves no heading behind, and the caller's `style` can
 * override the padding.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from '~/ui/components/text/Txt';

type Props = { title?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Details that belong together. */
export const DetailsSection = ({ title, style, children }: Props) => (
  <View style={[styles.section, style]}>
    {title ? <Txt.H2 text={title} accessibilityRole="header" style={styles.title} /> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingVertical: 20, paddingHorizontal: 30 },
  title: { textAlign: 'center' },
});
