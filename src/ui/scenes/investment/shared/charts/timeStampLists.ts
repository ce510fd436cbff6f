import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TimeSpan, type TimeSpanChoice } from '~/ui/components/charts/TimeSpan';

const useTimeSpanLabels = () =>
  useLabelProvider<
    | 'timeSpanSelectYearToDate'
    | 'timeSpanSelect1Day'
    | 'timeSpanSelect1Week'
    | 'timeSpanSelect1Month'
    | 'timeSpanSelect1Year'
    | 'timeSpanSelect3Years'
    | 'timeSpanSelect5Years'
  >(SceneType.INVESTMENT_OVERVIEW).labels;

const getLongerSpans = (labels: ReturnType<typeof useTimeSpanLabels>): TimeSpanChoice[] => [
  { id: TimeSpan.WEEK, label: labels.timeSpanSelect1Week },
  { id: TimeSpan.MONTH, label: labels.timeSpanSelect1Month },
  { id: TimeSpan.YEAR, label: labels.timeSpanSelect1Year },
  { id: TimeSpan.YEARS_3, label: labels.timeSpanSelect3Years },
  { id: TimeSpan.YEARS_5, label: labels.timeSpanSelect5Years },
];

/** How far back the charts of markets and securities look. */
export const useTimeStampList = (): readonly TimeSpanChoice[] => {
  const labels = useTimeSpanLabels();
  return [{ id: TimeSpan.DAY, label: labels.timeSpanSelect1Day }, ...getLongerSpans(labels)];
};

/** How far back the charts of investment agreements look. */
export const useTimeStampListInvestmentAgreements = (): readonly TimeSpanChoice[] => {
  const labels = useTimeSpanLabels();
  return [
    { id: TimeSpan.YEAR_TO_DATE, label: labels.timeSpanSelectYearToDate },
    ...getLongerSpans(labels),
  ];
};
