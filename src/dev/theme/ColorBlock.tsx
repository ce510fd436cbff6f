/*
 * Draws a colour pair as a sample: a surface filled with color, the letters FG on it in txtColor,
 * and above it a warning icon when colorNotReadable reports the two. ColorBlock is the small,
 * named square of the explorer's rows, ColorBlockLarge the bar of the input screens. Pressing the
 * icon opens an alert that explains it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { capitalize } from './capitalize';
import { colorNotReadable } from './colorNotReadable';
import type { ColorPairRecord } from './colorPairRecords';

/**
 * Runs on the press and not while drawing, so the red is read afresh when the alert opens.
 */
const explainWarning = () =>
  Dialog.showAlert({
    icon: 'warning',
    iconColor: colorScheme.spotColors.red.color,
    title: 'Not WCAG 2.0 compliant',
    message: 'Level: AA - Size: Small',
  });

const AlertIcon = () => (
  // No button: it may stand in a row that is one.
  <TouchableOpacity
    accessibilityLabel="Not WCAG 2.0 compliant"
    hitSlop={20}
    onPress={explainWarning}
    style={styles.icon}
  >
    <Icon80 name="warning" size="small" color={colorScheme.spotColors.red.color} />
  </TouchableOpacity>
);

type Props = { colorPair: ColorPairRecord };

/**
 * The strip keeps its height of 20 without an icon, so samples don't jump and a row of them stays
 * level when one becomes unreadable.
 */
const Warning = ({ colorPair: { color, txtColor } }: Props) => (
  <View style={styles.warning}>{colorNotReadable(txtColor, color) && <AlertIcon />}</View>
);

/**
 * A pair without txtColor, like the one BrandSection passes, gets a bare surface.
 */
const Foreground = ({ colorPair: { txtColor } }: Props) =>
  txtColor && <TextPlain text="FG" color={txtColor} />;

export const ColorBlock = ({ colorPair }: Props) => (
  <View>
    <Warning colorPair={colorPair} />
    <View
      style={[
        styles.block,
        {
          backgroundColor: colorPair.color,
          borderColor: colorScheme.foregroundColors.dark.shade2,
        },
      ]}
    >
      <Foreground colorPair={colorPair} />
    </View>
    {colorPair.name && <TextPlain text={capitalize(colorPair.name)} fontSize={10} />}
  </View>
);

export const ColorBlockLarge = ({ colorPair }: Props) => (
  <View>
    <Warning colorPair={colorPair} />
    <View style={[styles.bar, { backgroundColor: colorPair.color }]}>
      <Foreground colorPair={colorPair} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  warning: { height: 20, alignItems: 'flex-end' },
  icon: { width: 20, height: 20 },
  block: {
    width: 65,
    height: 65,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
  },
  bar: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
