import { StyleSheet, View } from 'react-native';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { title?: string; details: readonly DescriptionListItem[] };

/** Rows about one side of a loan. */
export const Section = ({ title, details }: Props) => (
  <View style={styles.section}>
    {title ? (
      <TextPlain text={title} fontSize={14} fontWeight="bold" accessibilityRole="header" />
    ) : null}
    <DescriptionRows details={details} />
  </View>
);

const styles = StyleSheet.create({ section: { paddingVertical: 14 } });
