/*
 * Builds colour sets for sample charts from the current colour scheme. Both are functions, so each
 * call reads the scheme again and returns a fresh object.
 */
import type { AreaChartColorConfig } from '~/ui/components/charts/AreaChartColorConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getInvestmentLineChartColorConfig } from '~/ui/scenes/investment/shared/charts/getInvestmentLineChartColorConfig';

/**
 * The background stands after the spread so that it replaces the one from the investment colours;
 * the other colours pass through.
 */
export const getColorConfig = (): AreaChartColorConfig => ({
  ...getInvestmentLineChartColorConfig(),
  background: colorScheme.mutedColors.mute2.bg.color,
});

/**
 * Spells out a full set from one pair of background and foreground, where the tooltip's upper
 * label takes a background shade and its lower label the foreground.
 */
export const getInvestmentColors = (): AreaChartColorConfig => {
  const { bg, fg } = colorScheme.commonColors.investment;
  return {
    background: bg.color,
    graphLineColor: fg.color,
    graphAreaBackgroundColor: bg.color,
    graphAreaGradientPattern: bg.variation2,
    grid: fg.shade2,
    axisLabels: fg.color,
    tooltip: fg.color,
    tooltipLabel: bg.variation3,
    tooltipBottom: bg.variation2,
    tooltipBottomLabel: fg.color,
    scrollBarBackground: fg.shade2,
    scrollBarThumb: fg.color,
    scrollBarBorder: fg.shade5,
    textColor: fg.color,
  };
};
