import type { ReactNode } from 'react';
import type { InvestmentHistoryUnit, PricePoint } from '~/api/types/securities';
import { AreaChartDetailed } from '~/ui/components/charts/AreaChartDetailed';
import type { GraphOrientation } from '~/ui/components/charts/GraphOrientation';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { getInvestmentLineChartColorConfig } from './getInvestmentLineChartColorConfig';
import { useTimeStampList } from './timeStampLists';
import { usePriceSeries } from './usePriceSeries';

type Props = {
  data?: readonly PricePoint[];
  unit?: InvestmentHistoryUnit;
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
  const timeSpanList = useTimeStampList();
  return (
    <AreaChartDetailed
      {...chartProps}
      {...series}
      timeSpanList={timeSpanList}
      fetching={marketHistoryFetching}
      colorConfig={getInvestmentLineChartColorConfig()}
    />
  );
};
