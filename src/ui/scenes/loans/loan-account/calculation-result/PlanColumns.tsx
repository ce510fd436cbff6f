import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Detail = readonly [term: string, detail: string];

const PlanDetailItem = ({ term, detail }: { term: string; detail: string }) => (
  <View style={[styles.item, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
    <TextPlain text={term} fontSize={13} />
    <TextPlain text={detail} fontSize={13} fontWeight="bold" />
  </View>
);

type ColumnProps = { backgroundColor?: string; children?: ReactNode };

export const Column = ({ backgroundColor, children }: ColumnProps) => (
  <View style={[styles.column, { backgroundColor }]}>{children}</View>
);

type Props = {
  /** Of the loan as it is, and as it would be. */
  details: readonly [current: readonly Detail[], simulated: readonly Detail[]];
  backgroundColors: readonly [current: string, simulated: string];
  style?: StyleProp<ViewStyle>;
};

/** The same figures of two plans. */
export const PlanColumns = ({ details, backgroundColors, style }: Props) => (
  <View style={[styles.columns, style]}>
    {details.map((column, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a column is its position
      <Column key={index} backgroundColor={backgroundColors[index]}>
        {column.map(([term, detail]) => (
          <PlanDetailItem key={term} term={term} detail={detail} />
        ))}
      </Column>
    ))}
  </View>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1, paddingHorizontal: 20 },
  item: { gap: 4, paddingVertical: 12, borderBottomWidth: 1 },
});
