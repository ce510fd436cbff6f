/*
 * Draws an account as a row: name and primary balance on the first line, number and perhaps a
 * second balance on the next, then room for a note at the right. The texts come ready-made, so
 * nothing is formatted here but the label for screen readers. Whether `onPress` is given decides
 * if the row presents itself as a button, and presses pass through `useSinglePress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { formatAccountItemAccessibilityLabel } from '~/ui/components/accessibility/spokenLabels';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { styling } from '~/ui/components/layout/styling';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';

/**
 * The least height of a row's content, not a fixed one: a note can make the row taller.
 */
export const ACCOUNT_VIEW_HEIGHT = 82;

/**
 * Added to the content's left margin where a checkmark is supported, which moves the texts 10 to
 * the right.
 */
const CHECKMARK_WIDTH = 10;

export type AccountListItemViewProps = {
  accountName: string;
  accountNumber: string;
  primaryBalance: string;
  /**
   * Goes into the label for screen readers and is never drawn, so it has no effect without a label
   * template.
   */
  spokenBalance: string;
  secondaryBalance?: string;
  /**
   * Decides alone whether the second balance is drawn; `secondaryBalance` isn't looked at for
   * that.
   */
  showSecondaryBalance: boolean;
  /**
   * `color` is for the texts and the checkmark, `shade2` for the dividing line.
   */
  fgColor: ColorSwatchForeground;
  /** Without it, the row only shows the account. */
  onPress?: () => unknown;
  /**
   * Blocks presses, removes the fade on touch and draws the texts at half opacity. The checkmark
   * lies outside the faded part, so a row both selected and disabled keeps a mark at full
   * strength.
   */
  disabled?: boolean;
  /** Has no line below it. */
  lastChild?: boolean;
  /** Keeps room for the mark of the selected account. */
  checkmarkSupport?: boolean;
  /** Nothing where there is no choice. */
  selected?: boolean;
  /** Drawn under the balances. */
  renderNoteRight?: () => ReactNode;
  /** The template of what screen readers say. */
  accessibilityLabelAccountItem?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** One account in a list. */
export const AccountListItemView = ({
  accountName,
  accountNumber,
  primaryBalance,
  spokenBalance,
  secondaryBalance,
  showSecondaryBalance,
  fgColor: { color, shade2 },
  onPress,
  disabled = false,
  lastChild = false,
  checkmarkSupport = false,
  selected,
  renderNoteRight,
  accessibilityLabelAccountItem: label,
  style,
  testID,
}: AccountListItemViewProps) => {
  // Called even without `onPress`, since hooks must run in the same order on each render.
  const press = useSinglePress(onPress);
  // A row without `onPress` gets no button role and can't be focused, and spreading `false` below
  // adds no state props.
  const isButton = onPress !== undefined;
  // Without a label template no label is set, and screen readers fall back on the texts inside the
  // row.
  return (
    <TouchableOpacity
      accessibilityRole={isButton ? 'button' : undefined}
      focusable={isButton}
      accessibilityLabel={
        label &&
        formatAccountItemAccessibilityLabel({
          label,
          accountName,
          primaryBalance: spokenBalance,
          accountNumber,
        })
      }
      {...(isButton && toAriaState({ disabled, selected }))}
      activeOpacity={disabled ? 1 : ACTIVE_OPACITY}
      disabled={disabled}
      onPress={press}
      style={style}
    >
      <View
        renderToHardwareTextureAndroid
        shouldRasterizeIOS
        style={[
          styles.content,
          checkmarkSupport && styles.besideCheckmark,
          !lastChild && [styles.divided, { borderColor: shade2 }],
        ]}
        testID={testID}
      >
        <View style={[styles.texts, disabled && styles.faint]}>
          <View style={styles.line}>
            <TextPlain
              text={accountName}
              fontSize={14}
              fontWeight="black"
              color={color}
              numberOfLines={1}
              style={styles.name}
            />
            <TextCurrency
              text={primaryBalance}
              fontSize={14}
              fontWeight="black"
              color={color}
              style={styles.whole}
            />
          </View>
          <View style={styles.line}>
            <TextNumber text={accountNumber} color={color} style={styles.number} />
            {showSecondaryBalance && (
              <TextCurrency
                text={secondaryBalance}
                fontSize={12}
                color={color}
                style={styles.secondary}
              />
            )}
          </View>
          <View style={styles.note}>{renderNoteRight?.()}</View>
        </View>
      </View>
      {checkmarkSupport && (
        <View style={styles.checkmark}>
          {selected && <Icon80 name="checkmark" color={color} />}
        </View>
      )}
    </TouchableOpacity>
  );
};

/**
 * The two lines shrink differently: on the first the name gives way, on the second the account
 * number keeps its width and the second balance gives way. The checkmark's box spans the row from
 * top to bottom, which keeps the mark centred however tall a note makes the row.
 */
const styles = StyleSheet.create({
  content: {
    minHeight: ACCOUNT_VIEW_HEIGHT,
    marginHorizontal: styling.listItem.paddingHorizontal,
  },
  besideCheckmark: { marginLeft: styling.listItem.paddingHorizontal + CHECKMARK_WIDTH },
  divided: { borderBottomWidth: 1 },
  texts: { flexGrow: 1, justifyContent: 'center', paddingVertical: 10 },
  faint: { opacity: 0.5 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
  name: { flexShrink: 1, marginBottom: 6 },
  // A long name gives way to the amount.
  whole: { flexShrink: 0 },
  number: { flexShrink: 0, letterSpacing: 0.3 },
  secondary: { flexShrink: 1, letterSpacing: 0.1 },
  note: { alignItems: 'flex-end' },
  checkmark: { position: 'absolute', top: 0, bottom: 0, left: 10, justifyContent: 'center' },
});
