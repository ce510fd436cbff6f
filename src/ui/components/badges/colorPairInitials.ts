import { getInitialsColorPair } from '~/ui/components/badges/getInitialsColorPair';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** The colours of a badge that shows somebody's initials. */
export const colorPairInitials = (name: string) => {
  const { light, dark } = colorScheme.foregroundColors;
  return getInitialsColorPair(name, light.color, dark.color);
};
