import { StyleSheet, View } from 'react-native';
import { isReadonlyArray } from '~/api/guards/plainValueGuards';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { DescriptionItem, type DetailValue } from './DescriptionItem';

/** Several values under one small heading. */
export type DescriptionSubList = {
  readonly header: string;
  readonly items: readonly {
    readonly term: string;
    readonly detail: DetailValue;
    readonly unit?: string;
  }[];
};

export const isDescriptionSubList = (entry: object): entry is DescriptionSubList =>
  'items' in entry && isReadonlyArray(entry.items);

export const DescriptionSubListItem = ({ list }: { list: DescriptionSubList }) => {
  // Keeps the values of a list in line where only some have a unit.
  const emptyUnit = list.items.some(({ unit }) => unit !== undefined) ? ' ' : undefined;
  return (
    <View style={[styles.list, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
      <TextPlain text={list.header} fontSize={13} numberOfLines={1} style={styles.header} />
      {list.items.map(({ term, detail, unit }, index) => (
        <DescriptionItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its position, and terms may be equal
          key={index}
          termText={term}
          detailText={detail}
          unit={unit || emptyUnit}
          displayMode="inline"
          withBorder={false}
          numberOfLines={1}
          lineheight="tiny"
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: {
    paddingVertical: 10,
    borderBottomWidth: 1,
  },
  header: { paddingRight: 10, paddingBottom: 3 },
});
