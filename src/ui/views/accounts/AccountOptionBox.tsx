/*
 * Draws an account as a bordered box to press, with name and number on the left, balances and note
 * on the right, and a warning beneath both. Texts come ready-made, and the colours come from one
 * colour pair. The selected account's box is disabled and its border takes the colour of the
 * texts.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import {
  type BackgroundVariation,
  getBackgroundColor,
} from '~/ui/components/form/box-inputs/backgroundVariation';
import { PAYMENT_BOX_ITEM_STANDARD_HEIGHT, styling } from '~/ui/components/layout/styling';
import { TextWarning } from '~/ui/components/stack-panels/TextWarning';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPair } from '~/ui/components/theme/colorPairs';

export type AccountOptionBoxProps = {
  accountName: string;
  accountNumber: string;
  primaryBalance: string;
  secondaryBalance?: string;
  showSecondaryBalance: boolean;
  /**
   * Only undefined leaves it out; an empty string still mounts a text.
   */
  note?: string;
  /**
   * Handed on even when undefined, which is the usual way to say that an account has no warning.
   */
  warning?: string;
  /** The account that the form holds already: it can't be pressed. */
  selected: boolean;
  onPress: () => unknown;
  colorPairBrandVariation: ColorPair;
  bgVariationKey?: BackgroundVariation;
  /**
   * Drops the margin of 10 that otherwise parts this box from the next.
   */
  lastChild?: boolean;
  testID?: string;
};

/** An account to choose in a form. */
export const AccountOptionBox = ({
  accountName,
  accountNumber,
  primaryBalance,
  secondaryBalance,
  showSecondaryBalance,
  note,
  warning,
  selected,
  onPress,
  colorPairBrandVariation,
  bgVariationKey,
  lastChild = false,
  testID,
}: AccountOptionBoxProps) => {
  const choose = useSinglePress(onPress);
  // `color` serves the texts and the selected border, while a dark `theme` makes the warning go
  // without its background.
  const { color, theme } = colorPairBrandVariation.fg;
  const backgroundColor = getBackgroundColor(colorPairBrandVariation, bgVariationKey);
  // The border of an unselected box is transparent rather than absent, so its width is there in
  // both states and the content doesn't shift on selection. An `activeOpacity` of 1 keeps a
  // selected box from fading at a touch.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected, disabled: selected })}
      activeOpacity={selected ? 1 : ACTIVE_OPACITY_SUBTLE}
      disabled={selected}
      onPress={choose}
      style={[styles.touchable, !lastChild && styles.gap]}
      testID={testID}
    >
      <View
        style={[styles.box, { backgroundColor, borderColor: selected ? color : 'transparent' }]}
      >
        <View style={styles.columns}>
          <View style={styles.left}>
            <TextPlain
              text={accountName}
              fontSize={14}
              fontWeight="black"
              color={color}
              lineItem
              numberOfLines={1}
            />
            <TextNumber text={accountNumber} color={color} adjustsFontSizeToFit />
          </View>
          <View style={styles.right}>
            <TextCurrency text={primaryBalance} fontWeight="black" color={color} />
            {showSecondaryBalance && <TextCurrency text={secondaryBalance} color={color} />}
            {note !== undefined && (
              <TextPlain text={note} fontSize={13} color={color} numberOfLines={1} />
            )}
          </View>
        </View>
        {/* Wider than a column on small phones, where it would lie over the number. */}
        <TextWarning text={warning} hideBackground={theme === 'dark'} />
      </View>
    </TouchableOpacity>
  );
};

/**
 * The box aligns its children to the right, which places the warning there, while the columns
 * stretch to the full width. In columns 300 wide, balances that need 80 leave 216 for the name and
 * number after the gap of 4; wider ones stop at 150 and leave 146. The touchable repeats the box's
 * radius of 12 so that both have the same corners.
 */
const styles = StyleSheet.create({
  touchable: { ...styling.boxItemDropShadow, borderRadius: 12 },
  gap: { marginBottom: 10 },
  box: {
    minHeight: PAYMENT_BOX_ITEM_STANDARD_HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: styling.boxItemBorderWidth,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  columns: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 4 },
  left: { flex: 1 },
  // Short balances leave room for long account numbers.
  right: { maxWidth: '50%', alignItems: 'flex-end' },
});
