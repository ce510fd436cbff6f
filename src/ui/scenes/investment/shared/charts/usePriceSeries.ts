import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { AmountWithCurrency } from '~/api/types/money';
import type { InvestmentHistoryUnit, PricePoint } from '~/api/types/securities';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useConvertUnitToFormatter } from './useConvertUnitToFormatter';

type Priced = PricePoint & { readonly closePrice: Required<AmountWithCurrency> };

/** Banks have days without a price. */
const isPriced = (point: PricePoint): point is Priced => point.closePrice?.amount !== undefined;

/** How a chart reads and writes a series of prices. */
export const usePriceSeries = (
  points: readonly PricePoint[],
  unit: InvestmentHistoryUnit | undefined,
) => {
  const intl = useIntl();
  const data = points.filter(isPriced);
  const [formatTimeStamp, curveInterpolation] = useConvertUnitToFormatter(unit);
  const currencyCode = data[0]?.closePrice.currencyCode ?? CurrencyCode.DKK;
  const formatPlace = ({ timeStamp }: PricePoint) => formatTimeStamp(timeStamp);
  return {
    data,
    curveInterpolation,
    yValue: ({ closePrice }: Priced) => closePrice.amount.decimalValue,
    xAxisFormat: formatPlace,
    xAxisFormatToolTip: formatPlace,
    yAxisFormat: (value: number) => intl.formatCurrency(value, currencyCode),
    yAxisFormatToolTip: (value: number) => formatMoney(intl, { amount: value, currencyCode }),
  };
};
