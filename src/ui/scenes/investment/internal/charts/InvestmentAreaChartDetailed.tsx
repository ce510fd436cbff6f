import type { ReactNode } from 'react';
import type { InvestmentHistoryUnit, PricePoint } from '~/api/types/securities';
import { AreaChartDetailed } from '~/ui/components/charts/AreaChartDetailed';
import type { GraphOrientation } from '~/ui/components/charts/GraphOrientation';
import type { TimeSpan, TimeSpanChoice } from '~/ui/components/charts/TimeSpan';
import { getInvestmentLineChartColorConfig } from '../../shared/charts/getInvestmentLineChartColorConfig';
import { usePriceSeries } from '../../shared/charts/usePriceSeries';

type Props = {
  data?: readonly PricePoint[];
  unit?: InvestmentHistoryUnit;
  timeSpanList: readonly TimeSpanChoice[];
  timeSpanSelected: TimeSpan;
  onTimeSpanChange: (timeSpan: TimeSpan) => void;
  marketHistoryFetching: boolean;
  onClose: () => void;
  renderTitle: () => ReactNode;
  orientation: GraphOrientation;
};

/** Prices across the whole screen. */
export const InvestmentAreaChartDetailed = ({
  data = [],
  unit,
  marketHistoryFetching,
  ...chartProps
}: Props) => {
  const series = usePriceSeries(data, unit);
  return (
    <AreaChartDetailed
      {...chartProps}
      {...series}
      fetching={marketHistoryFetching}
      colorConfig={getInvestmentLineChartColorConfig()}
    />
  );
};
