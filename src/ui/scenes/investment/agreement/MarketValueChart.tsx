import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import type { MarketValuePoint } from '~/api/types/investmentAgreements';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { AreaChartPlain, type AreaChartPlainProps } from '~/ui/components/charts/AreaChartPlain';
import { describeSeries } from '~/ui/components/charts/seriesInWords';

type Props = Omit<AreaChartPlainProps<MarketValuePoint>, 'data' | 'y' | 'width'> & {
  points?: readonly MarketValuePoint[];
};

const getValue = ({ marketValue }: MarketValuePoint) => marketValue.amount.decimalValue;

/** What something was worth, as wide as the screen. */
export const MarketValueChart = ({ points = [], ...chartProps }: Props) => {
  const { width } = useWindowDimensions();
  const intl = useIntl();
  const { languageTag } = useSelector(dataContextSelector.locale);
  const descriptions = points.map(
    ({ timeStamp, marketValue }) =>
      `${intl.formatShortDate(timeStamp)}: ${formatMoney(intl, marketValue)}`,
  );
  return (
    <AreaChartPlain
      {...chartProps}
      data={points}
      y={getValue}
      width={width}
      showYAxisGrid
      yAxisFormat={(value) => intl.formatNumber({ value })}
      accessibilityLabel={describeSeries({
        values: points.map(getValue),
        describe: (index) => descriptions[index] ?? '',
        locale: languageTag,
      })}
    />
  );
};
