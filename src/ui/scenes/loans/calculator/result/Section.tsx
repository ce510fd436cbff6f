import { StyleSheet, View } from 'react-native';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { title?: string; details: readonly DescriptionListItem[] };

/** Rows about one side of a loan. */
export const Section = ({ title, details }: Props) => (
  <View style={styles.section}>
    {title ? (
      <TextPlain text={title} fontSize={14} fontWeight="bold" accessibilityRole="header" />
    ) : null}
    {details.map(({ term, detail }, index) => (
      <DescriptionItem
        // biome-ignore lint/suspicious/noArrayIndexKey: lenders may name two fees alike
        key={index}
        termText={term}
        detailText={detail}
        withBorder={index < details.length - 1}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ section: { paddingVertical: 14 } });
