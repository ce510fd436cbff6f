import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Of everything on which an order is written. */
export const getSectionColors = () => {
  const { investment } = colorScheme.commonColors;
  return {
    color: investment.fg.color,
    labelColor: investment.fg.color,
    backgroundColor: investment.bg.variation1,
  };
};

export const getAmountColors = () => {
  const { investment } = colorScheme.commonColors;
  return {
    ...getSectionColors(),
    leftButtonBackgroundColor: investment.bg.variation2,
    rightButtonBackgroundColor: investment.bg.color,
    colorPair: investment,
  };
};
