import type { DateTimeString } from '~/api/types/dates';
import { InvestmentHistoryUnit } from '~/api/types/securities';
import { readInUtc, toLocalDay } from '~/base/helpers/dates';
import type { I18n } from '~/content/formatting/i18n';
import { useIntl } from '~/content/formatting/useIntl';
import { AreaChartCurveInterpolation } from '~/ui/components/charts/curves';

const { LINEAR, CURVED } = AreaChartCurveInterpolation;

type AxisSetting = readonly [
  formatTimeStamp: (timeStamp: DateTimeString) => string,
  curve: AreaChartCurveInterpolation,
];

/** How the times of a series are written, and how its line is drawn, by the distance of its points. */
export const getAxisSetting = (
  unit: InvestmentHistoryUnit | undefined,
  { formatTime, formatShortDate }: Pick<I18n, 'formatTime' | 'formatShortDate'>,
): AxisSetting => {
  switch (unit) {
    case InvestmentHistoryUnit.MINUTE:
    case InvestmentHistoryUnit.FIVE_MINUTES:
      return [formatTime, LINEAR];
    case InvestmentHistoryUnit.HOUR:
    case InvestmentHistoryUnit.THIRTY_MINUTES:
      return [
        (timeStamp) => `${formatShortDate(toLocalDay(timeStamp))} - ${formatTime(timeStamp)}`,
        LINEAR,
      ];
    case InvestmentHistoryUnit.ANNUAL:
      return [(timeStamp) => readInUtc(timeStamp).format('YYYY'), CURVED];
    default:
      return [formatShortDate, CURVED];
  }
};

export const useConvertUnitToFormatter = (unit: InvestmentHistoryUnit | undefined) =>
  getAxisSetting(unit, useIntl());
