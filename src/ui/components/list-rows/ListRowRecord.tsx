/*
 * Draws a pressable row whose right end holds a few uppercase lines, an ellipsis if lines were
 * held back, and an optional note. ListRowRecord has getRecordLines choose the lines once and uses
 * the result twice: to align the title, and in RecordBlock to draw and align the block. The error
 * is kept back from the row underneath, as ListRowText would otherwise show it a second time under
 * the title.
 */
import { StyleSheet, View } from 'react-native';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ListRowTouch, type ListRowTouchProps } from './ListRowTouch';
import { listRowTextVertical } from './listRowMeasures';
import { getRecordLines } from './listRowTexts';

type RecordProps = {
  /** The record's lines. */
  textGroup: readonly (string | undefined)[];
  /**
   * Counted after empty entries are dropped: with the default of 3, ['a', undefined, 'b', '', 'c']
   * shows a, b and c without an ellipsis.
   */
  numberOfLines?: number;
  /** Shown in place of the lines. */
  error?: string;
  colorTextGroup?: string;
  subTextGroupNote?: string;
  /** Of the note. */
  subtitleColor?: string;
};

/**
 * The record itself is the right part, and the title is favoured over it, so long record lines are
 * cut short before the title is.
 */
export type ListRowRecordProps = Omit<ListRowTouchProps, 'renderRightComponent' | 'favourTitle'> &
  RecordProps;

/**
 * Up to two lines are centred in the height of the row. From three on, the block starts at the top
 * with the same vertical padding as the row's texts. `hasMore` is about the record and not the
 * error, so an ellipsis can follow an error too.
 */
const RecordBlock = ({
  shownLines,
  hasMore,
  error,
  colorTextGroup = colorScheme.foregroundColors.dark.color,
  subTextGroupNote,
  subtitleColor = colorTextGroup,
}: ReturnType<typeof getRecordLines> & Omit<RecordProps, 'textGroup' | 'numberOfLines'>) => (
  <View style={[styles.block, shownLines.length <= 2 ? styles.centered : styles.padded]}>
    <View style={[styles.record, error ? styles.error : null]}>
      {shownLines.map((line, index) => (
        <TextPlain
          // biome-ignore lint/suspicious/noArrayIndexKey: equal lines differ only in their position
          key={index}
          text={line}
          fontSize={13}
          numberOfLines={1}
          uppercase
          color={error ? colorScheme.spotColors.red.color : colorTextGroup}
          style={[styles.line, index < shownLines.length - 1 && styles.lineAbove]}
        />
      ))}
      {hasMore ? (
        <TextPlain text="…" fontSize={13} color={colorTextGroup} style={styles.ellipsis} />
      ) : null}
      {subTextGroupNote ? (
        <TextPlain
          text={subTextGroupNote}
          fontSize={13}
          color={subtitleColor}
          style={styles.note}
        />
      ) : null}
    </View>
  </View>
);

/** A row with a few lines of a record, such as an account, at its right end. */
export const ListRowRecord = ({
  textGroup,
  numberOfLines = 3,
  error,
  titleAlign,
  colorTextGroup,
  subTextGroupNote,
  subtitleColor,
  ...rowProps
}: ListRowRecordProps) => {
  // With at most two lines, an error included, the title is centred whatever `titleAlign` says, to
  // match the centred block. From three lines on the caller's choice holds.
  const lines = getRecordLines(textGroup, numberOfLines, error);
  return (
    <ListRowTouch
      {...rowProps}
      favourTitle
      titleAlign={lines.shownLines.length <= 2 ? 'center' : titleAlign}
      renderRightComponent={() => (
        <RecordBlock {...lines} {...{ error, colorTextGroup, subTextGroupNote, subtitleColor }} />
      )}
    />
  );
};

const styles = StyleSheet.create({
  block: { flexShrink: 1, paddingRight: 30, alignItems: 'flex-end' },
  centered: { justifyContent: 'center' },
  padded: { paddingVertical: listRowTextVertical },
  record: { maxWidth: '100%', borderRadius: 6 },
  error: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    backgroundColor: colorScheme.staticColors.white.color,
  },
  line: { textAlign: 'right', letterSpacing: platformSelect({ ios: 1, android: 0 }) },
  lineAbove: { marginBottom: 8 },
  ellipsis: { height: 20, textAlign: 'right' },
  note: { marginTop: 3, textAlign: 'right' },
});
