import type { AreaChartColorConfig } from '~/ui/components/charts/AreaChartColorConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** The same for rising and for falling prices. */
export const getInvestmentLineChartColorConfig = (): AreaChartColorConfig => {
  const white = colorScheme.staticColors.white.color;
  const action = colorScheme.actionColors.action.bg.color;
  const { bg, fg } = colorScheme.mutedColors.mute2;
  return {
    background: white,
    graphLineColor: action,
    graphAreaBackgroundColor: bg.color,
    graphAreaGradientPattern: action,
    grid: fg.shade2,
    axisLabels: fg.shade5,
    tooltip: action,
    tooltipLabel: white,
    tooltipBottom: white,
    tooltipBottomLabel: action,
    scrollBarBackground: fg.shade1,
    scrollBarThumb: action,
    scrollBarBorder: fg.color,
    textColor: fg.color,
  };
};
