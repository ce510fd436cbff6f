import { StyleSheet, View } from 'react-native';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export type TableCardRow = { readonly key: string; readonly value: string };

type Props = { data: readonly TableCardRow[]; withRowBorder?: boolean };

/** A card whose first row is its headline. */
export const TableCardDescription = ({
  data: [headline, ...rows],
  withRowBorder = true,
}: Props) => {
  const borderColor = colorScheme.foregroundColors.dark.shade1;
  return (
    <Card containerStyle={styles.card}>
      {headline && (
        <View style={[styles.headline, { borderColor }]}>
          <TextPlain text={headline.key} fontSize={13} lineItem />
          <TextPlain text={headline.value} fontSize={20} fontWeight="black" />
        </View>
      )}
      {rows.map(({ key, value }, index) => (
        <View
          key={key}
          style={[
            styles.row,
            withRowBorder && index < rows.length - 1 && [styles.rowBorder, { borderColor }],
          ]}
        >
          <TextPlain text={key} fontSize={13} lineItem />
          <TextPlain text={value} fontSize={13} fontWeight="black" />
        </View>
      ))}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingBottom: 8 },
  headline: { paddingVertical: 16, borderBottomWidth: 1 },
  row: { paddingVertical: 12 },
  rowBorder: { borderBottomWidth: StyleSheet.hairlineWidth },
});
