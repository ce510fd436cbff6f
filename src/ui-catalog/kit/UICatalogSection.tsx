/*
 * Lays out a bordered title bar with a body of samples below it. The bar and the body are siblings
 * in a fragment, so the parent lays them out as two separate children. Controls hangs on the
 * section itself, which gives callers both with one import.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/**
 * The style of ViewProps is left out and declared anew because it goes to the body, while the
 * other view properties go to the title bar.
 */
type Props = Omit<ViewProps, 'style'> & {
  text: string;
  /** Stands opposite the title. */
  note?: string;
  /** Of the body. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * The rest properties are spread before the bar's own style, so the borders stand whatever a
 * caller passes.
 */
const Section = ({ text, note, style, children, ...headerProps }: Props) => {
  // Read during render, so the colours are those of the scheme in force at that time.
  const { dark } = colorScheme.foregroundColors;
  return (
    <>
      <View {...headerProps} style={[styles.header, { borderColor: dark.shade2 }]}>
        <View style={[styles.row, { backgroundColor: colorScheme.staticColors.white.color }]}>
          <TextPlain text={text} color={dark.color} />
          {note ? <TextComp text={note} fontSize={10} color={dark.color} /> : null}
        </View>
      </View>
      <View style={style}>{children}</View>
    </>
  );
};

/**
 * Pads its children at the sides and the top but not below, and is meant to stand among the
 * children of a section.
 */
const Controls = ({ children }: { children?: ReactNode }) => (
  <View style={styles.controls}>{children}</View>
);

/** A titled group of samples; `UICatalogSection.Controls` holds what changes them. */
export const UICatalogSection = Object.assign(Section, { Controls });

/**
 * The row aligns its items at the bottom, so the small note ends level with the larger title.
 */
const styles = StyleSheet.create({
  header: { borderTopWidth: 1, borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    padding: 10,
  },
  controls: { paddingHorizontal: 10, paddingTop: 10 },
});
