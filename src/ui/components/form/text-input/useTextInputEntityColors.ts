import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** On a coloured background errors take the foreground's colour: red would not be readable. */
export const useTextInputEntityColors = (colorPair?: ColorPair) => {
  const { staticColors, mutedColors, spotColors } = colorScheme;
  const isColored = colorPair !== undefined && colorPair.colorPairKind !== 'Muted';
  const swatch = isColored ? colorPair.fg : mutedColors.mute1.fg;
  const coloredBackground =
    swatch.theme === 'light' ? staticColors.black.shade2 : staticColors.white.shade2;
  return {
    /** Typed text, label and icons. */
    colorSwatchForeground: swatch,
    backgroundColor: isColored ? coloredBackground : staticColors.white.color,
    borderColor: swatch.shade2,
    borderColorActive: swatch.color,
    placeholderTextColor: swatch.shade5,
    errorColor: isColored ? swatch.color : spotColors.red.color,
    /** Information text and counter. */
    color: (colorPair?.fg ?? swatch).color,
  };
};
