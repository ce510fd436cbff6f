import type { ViewStyle } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const buttonPlainSizes = {
  large: { height: 50, fontSize: 14, padding: 40 },
  normal: { height: 42, fontSize: 14, padding: 30 },
  small: { height: 32, fontSize: 13, padding: 14 },
} as const;
export type ButtonPlainSize = keyof typeof buttonPlainSizes;

export type ButtonPlainType = 'secondary' | 'subtle' | 'action' | 'light' | 'outline';

export const plainStyleByType = (type: ButtonPlainType) => {
  const { commonColors, foregroundColors, actionColors, staticColors } = colorScheme;
  const { action } = actionColors;
  const borderColor = 'transparent';
  switch (type) {
    case 'subtle':
      return {
        backgroundColor: foregroundColors.dark.shade2,
        color: foregroundColors.dark.color,
        borderColor,
      };
    case 'action':
      return { backgroundColor: action.bg.color, color: action.fg.color, borderColor };
    case 'light':
      return {
        backgroundColor: staticColors.white.color,
        color: action.bg.color,
        borderColor: foregroundColors.dark.shade2,
      };
    case 'outline':
      return {
        backgroundColor: 'transparent',
        color: action.bg.color,
        borderColor: action.bg.color,
      };
    default: {
      const { bg, fg } = commonColors.secondary;
      return { backgroundColor: bg.color, color: fg.color, borderColor };
    }
  }
};

type Paddings = {
  size: ButtonPlainSize;
  padding?: number;
  paddingLeft?: number;
  paddingRight?: number;
  hasIcon: boolean;
  hasFlag: boolean;
};

/** A flag or an icon looks narrower than a text, so the room before it is smaller. */
export const getSidePaddings = ({
  size,
  padding = buttonPlainSizes[size].padding,
  paddingLeft = padding,
  paddingRight = padding,
  hasIcon,
  hasFlag,
}: Paddings) => {
  const iconReduction = hasIcon ? 4 : 0;
  return { paddingLeft: paddingLeft - (hasFlag ? 8 : iconReduction), paddingRight };
};

const createLift = (height: number, shadowOpacity: number, shadowRadius: number): ViewStyle =>
  createDropShadow({
    shadowColor: 'black',
    shadowOffset: { width: 0, height },
    shadowOpacity,
    shadowRadius,
  });

export const liftShadows = { elevated: createLift(4, 0.2, 4), subtle: createLift(1, 0.15, 2) };
