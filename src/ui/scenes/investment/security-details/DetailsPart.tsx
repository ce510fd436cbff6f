import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';

type Props = { heading: string; withBottomBorder?: boolean; children?: ReactNode };

/** A part of a security's details, under its heading. */
export const DetailsPart = ({ heading, withBottomBorder = true, children }: Props) => (
  <View style={styles.part}>
    <Txt.H3 text={heading} accessibilityRole="header" style={styles.heading} />
    {children}
    {withBottomBorder && <Ruler style={styles.ruler} />}
  </View>
);

export const SecurityDetailsSectionNoData = ({ text }: { text: string }) => (
  <View style={styles.noData}>
    <TextPlain text={text} fontSize={13} />
  </View>
);

const styles = StyleSheet.create({
  part: { paddingHorizontal: 20, paddingTop: 25 },
  heading: { marginBottom: 15 },
  ruler: { marginTop: 25 },
  noData: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
