/*
 * Draws one term with its value, which may be a single line or a list of lines, each followed by
 * an optional unit. `DescriptionItem` decides where the term goes and picks between one `Value`
 * and `ValueLines`; both paths end in `TextPlainCopy`, which gets the term as the label for
 * copying. Empty values are normalised on the way, so a list loses its empty lines while a single
 * empty value still keeps its row.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isReadonlyArray } from '~/api/guards/plainValueGuards';
import { nilOrEmpty } from '~/base/helpers/values';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TextPlainCopy } from '~/ui/components/text/TextPlainCopy';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type DetailLine = string | number | null | undefined;
/** A list is drawn as several lines, such as those of an address. */
export type DetailValue = DetailLine | readonly DetailLine[];

/**
 * The chosen number is applied both above and below the row, so `small` adds 16 to its height in
 * total.
 */
const verticalPadding = { tiny: 4, small: 8, large: 16 };

type Props = {
  termText: string;
  detailText?: DetailValue;
  unit?: string;
  /** Drawn before the value. */
  valueComponent?: () => ReactNode;
  withBorder?: boolean;
  lineheight?: keyof typeof verticalPadding;
  numberOfLines?: number;
  /** Inline: the term follows the value on the same line. */
  displayMode?: 'regular' | 'inline';
  style?: StyleProp<ViewStyle>;
};

type ValueProps = Pick<Props, 'termText' | 'unit' | 'numberOfLines'>;

/**
 * An absent unit draws nothing at all, so its side margins disappear with it.
 */
const Unit = ({ unit }: Pick<Props, 'unit'>) =>
  nilOrEmpty(unit) ? null : (
    <TextPlain text={unit} fontSize={13} numberOfLines={1} style={styles.unit} />
  );

/**
 * Numbers become strings here, and an empty value becomes `undefined` rather than a text such as
 * "null".
 */
const Value = ({ text, termText, ...props }: ValueProps & { text: DetailLine }) => (
  <TextPlainCopy
    text={nilOrEmpty(text) ? undefined : String(text)}
    fontSize={13}
    fontWeight="bold"
    numberOfLines={props.numberOfLines}
    copyDescriptionLabel={termText}
    style={styles.value}
  />
);

/**
 * Filtering comes before mapping, so the index counts only the lines that are drawn: of "A", an
 * empty line and "B", two rows remain, with keys 0 and 1. The unit is repeated after each of them.
 */
const ValueLines = ({ lines, ...props }: ValueProps & { lines: readonly DetailLine[] }) => (
  <View style={styles.lines}>
    {lines
      .filter((line) => !nilOrEmpty(line))
      .map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an address may hold the same line twice
        <View key={index} style={styles.line}>
          <Value text={line} {...props} />
          <Unit unit={props.unit} />
        </View>
      ))}
  </View>
);

/** A term with its value, which a long press copies. */
export const DescriptionItem = ({
  termText,
  detailText,
  unit,
  valueComponent,
  withBorder = true,
  lineheight = 'small',
  numberOfLines,
  displayMode = 'regular',
  style,
}: Props) => {
  const isInline = displayMode === 'inline';
  const valueProps = { termText, unit, numberOfLines };
  // Order matters in the style list: the caller's `style` can replace the vertical padding, but
  // the border comes after it and wins while `withBorder` is true. `valueComponent` is called as a
  // function during this render, not mounted as a component, so hooks inside it would belong to
  // this one.
  return (
    <View
      style={[
        { paddingVertical: verticalPadding[lineheight] },
        style,
        withBorder && [styles.border, { borderColor: colorScheme.foregroundColors.dark.shade1 }],
      ]}
    >
      {!isInline && (
        <TextPlain
          text={termText}
          fontSize={13}
          numberOfLines={numberOfLines}
          style={styles.term}
        />
      )}
      <View style={[styles.row, isInline && styles.inlineRow]}>
        {valueComponent?.()}
        {isReadonlyArray(detailText) ? (
          <ValueLines lines={detailText} {...valueProps} />
        ) : (
          <View style={styles.pair}>
            <View style={styles.value}>
              <Value text={detailText} {...valueProps} />
            </View>
            <Unit unit={unit} />
          </View>
        )}
        {isInline && (
          <TextPlain
            text={termText}
            fontSize={13}
            numberOfLines={numberOfLines}
            style={styles.inlineTerm}
          />
        )}
      </View>
    </View>
  );
};

/**
 * The shrinking styles let a long value give way within the row, so that it does not push the unit
 * beside it out of view.
 */
const styles = StyleSheet.create({
  border: { borderBottomWidth: 1 },
  term: { paddingRight: 10, marginVertical: 3 },
  row: { flexDirection: 'row' },
  inlineRow: { justifyContent: 'space-between', alignItems: 'baseline' },
  inlineTerm: { minWidth: '60%', alignSelf: 'flex-end' },
  pair: { flexDirection: 'row', flexShrink: 1 },
  value: { flexShrink: 1 },
  unit: { marginLeft: 4, marginRight: 8 },
  lines: { flexShrink: 1 },
  line: { marginBottom: 3 },
});
