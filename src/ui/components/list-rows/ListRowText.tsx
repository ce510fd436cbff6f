/*
 * Stacks a row's texts in one column: the title, the subtitle, then the value, error or
 * placeholder, and last the label under the value. `hasValue` and `getValueLines` decide on the
 * middle part: an error replaces the value, and the placeholder is left for when there is neither.
 * ListRow supplies the colour and says whether a right part follows, in which case the column
 * keeps a gap of 14 to it.
 */
import { StyleSheet, View } from 'react-native';
import type { FontWeight } from '~/ui/components/text/fonts';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { listRowTextVertical } from './listRowMeasures';
import { getValueLines, hasValue, type ListRowValue } from './listRowTexts';

export type ListRowTextProps = {
  title?: string;
  /** Under the title. */
  subtitle?: string;
  /** Under the value. */
  subValueLabel?: string;
  /**
   * A list counts as present only if each entry has text: ['Value 1', '', 'Value 3'] brings up the
   * placeholder and not its two filled lines.
   */
  value?: ListRowValue;
  /** Shown while there is no value. */
  placeholder?: string;
  /** Shown in place of the value. */
  error?: string;
  /**
   * Changes nothing unless `error` is set.
   */
  showErrorWithWhiteBox?: boolean;
  color?: string;
  subtitleColor?: string;
  subtitleAllowMultipleLines?: boolean;
  titleAllowTwoLines?: boolean;
  titleFontWeight?: FontWeight;
  /** For rows in the boxes of forms. */
  boxInputStyle?: boolean;
  titleAlign?: 'center' | 'top';
  /** The texts keep their width, and the right part gives way. */
  favourTitle?: boolean;
  /**
   * The asterisk is a mark for the eye: it is hidden from screen readers, so that it is not read
   * out after the title.
   */
  required?: boolean;
  requiredAsteriskColor?: string;
};

type ValueTextProps = Pick<ListRowTextProps, 'value' | 'error' | 'showErrorWithWhiteBox' | 'color'>;

/**
 * Draws one view per line, each cut to a single line of text. With an error, `getValueLines`
 * returns the error alone, so one red line appears however many values there are.
 */
const ValueText = ({ value, error, showErrorWithWhiteBox, color }: ValueTextProps) =>
  getValueLines(value, error).map((line, index) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: equal lines differ only in their position
      key={index}
      style={[styles.value, error && showErrorWithWhiteBox ? styles.whiteBox : null]}
    >
      <TextPlain
        text={line}
        fontSize={14}
        fontWeight="black"
        numberOfLines={1}
        color={error ? colorScheme.spotColors.red.color : color}
      />
    </View>
  ));

/**
 * Shares font size, weight and box with a value of one line, so the row keeps its height when a
 * value takes its place.
 */
const Placeholder = ({ text, color }: { text?: string; color?: string }) =>
  text ? (
    <View style={styles.value}>
      <TextPlain
        text={text}
        fontSize={14}
        fontWeight="black"
        numberOfLines={1}
        color={color}
        style={styles.placeholder}
      />
    </View>
  ) : null;

/** The texts of a list row. */
export const ListRowText = ({
  title,
  subtitle,
  subValueLabel,
  value,
  placeholder,
  error,
  showErrorWithWhiteBox,
  color,
  subtitleColor = colorScheme.foregroundColors.dark.color,
  subtitleAllowMultipleLines = false,
  titleAllowTwoLines = false,
  titleFontWeight = 'normal',
  boxInputStyle = false,
  titleAlign = 'center',
  favourTitle = false,
  required = false,
  requiredAsteriskColor = colorScheme.actionColors.action.bg.color,
  hasRightPart,
}: ListRowTextProps & { hasRightPart: boolean }) => {
  // Used for the subtitle and for the label under the value, so `subtitleColor` and
  // `subtitleAllowMultipleLines` govern both. Several lines means at most 5.
  const note = {
    fontSize: 13,
    color: subtitleColor,
    numberOfLines: subtitleAllowMultipleLines ? 5 : 1,
    style: styles.note,
  };
  return (
    <View
      style={[
        styles.column,
        favourTitle ? styles.naturalWidth : styles.remainingWidth,
        titleAlign === 'center' && styles.centered,
        hasRightPart && styles.besideRightPart,
      ]}
    >
      <View style={styles.titleLine}>
        <TextPlain
          text={title}
          fontSize={boxInputStyle ? 13 : 14}
          fontWeight={titleFontWeight}
          color={color}
          numberOfLines={titleAllowTwoLines ? 2 : 1}
          style={styles.title}
        />
        {required ? (
          <View aria-hidden>
            <TextPlain
              text="*"
              fontSize={18}
              color={requiredAsteriskColor}
              style={styles.asterisk}
            />
          </View>
        ) : null}
      </View>
      {subtitle ? <TextPlain {...note} text={subtitle} /> : null}
      {hasValue(value) || error ? (
        <ValueText {...{ value, error, showErrorWithWhiteBox, color }} />
      ) : (
        <Placeholder text={placeholder} color={color} />
      )}
      {subValueLabel ? <TextPlain {...note} text={subValueLabel} /> : null}
    </View>
  );
};

/**
 * `naturalWidth` does not shrink but grows into spare room, which pushes the right part to the end
 * of the row. `title` may shrink, so that a long title is cut and still leaves room for the
 * asterisk beside it.
 */
const styles = StyleSheet.create({
  column: { paddingVertical: listRowTextVertical },
  remainingWidth: { flex: 1 },
  naturalWidth: { flexGrow: 1, flexShrink: 0 },
  centered: { justifyContent: 'center' },
  besideRightPart: { paddingRight: 14 },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  asterisk: { height: 18, marginLeft: 3, transform: [{ translateY: -2 }] },
  note: { marginTop: 3 },
  value: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: 3, paddingBottom: 1 },
  whiteBox: { paddingHorizontal: 6, backgroundColor: colorScheme.staticColors.white.color },
  placeholder: { opacity: 0.5 },
});
