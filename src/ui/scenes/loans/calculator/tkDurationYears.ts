import { SceneType } from '~/content/dataContext/SceneType';
import { getDurationYearsMonthsAndDays } from '~/content/formatting/durations';
import { compileCount } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

/** Whole years of an ISO 8601 duration; what is missing counts as none. */
export const getTKDurationYear = (duration: string | undefined) =>
  duration ? (getDurationYearsMonthsAndDays(duration).years ?? 0) : 0;

export const useTKDurationYearFormatter = () => {
  const { labels } = useLabelProvider<'durationYearValue'>(SceneType.TK_LOAN_CALCULATION_RESULT);
  return (duration: string | undefined) =>
    compileCount(labels.durationYearValue, { count: String(getTKDurationYear(duration)) });
};
