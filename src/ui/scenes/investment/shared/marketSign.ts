import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Green for a gain, red for a loss. */
export const getMarketColor = (change: number) => {
  const { spotColors, foregroundColors } = colorScheme;
  if (change === 0) {
    return foregroundColors.dark.color;
  }
  return change > 0 ? spotColors.green.color : spotColors.red.color;
};

export const getMarketTriangleDirection = (change: number) => {
  if (change === 0) {
    return undefined;
  }
  return change > 0 ? 'up' : 'down';
};
