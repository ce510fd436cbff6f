import type { Dayjs } from 'dayjs';
import { useDeferredValue, useState } from 'react';
import type { DateTimeString } from '~/api/types/dates';
import { dateUtc } from '~/base/helpers/dates';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';

export const getTimeSpanStart = (timeSpan: TimeSpan, now: Dayjs): Dayjs => {
  switch (timeSpan) {
    case TimeSpan.YEAR_TO_DATE:
      return now.startOf('year');
    case TimeSpan.DAY:
      return now.subtract(1, 'day');
    case TimeSpan.WEEK:
      return now.subtract(1, 'week');
    case TimeSpan.MONTH:
      return now.subtract(1, 'month');
    case TimeSpan.YEAR:
      return now.subtract(1, 'year');
    case TimeSpan.YEARS_3:
      return now.subtract(3, 'years');
    case TimeSpan.YEARS_5:
      return now.subtract(5, 'years');
  }
};

/** As the bank reads times: in UTC, to the millisecond. */
export const formatHistoryRequestDate = (date: Dayjs): DateTimeString => date.toISOString();

/**
 * The start and the end of a time span. "Now" is when the screen opened: a new instant at each drawing
 * would ask the bank again without end.
 */
export const useConvertTimeSpanStartEnd = (timeSpan: TimeSpan) => {
  const [now] = useState(() => dateUtc());
  return [getTimeSpanStart(timeSpan, now), now] as const;
};

/**
 * The period of a time span as a history is asked for. A press marks the time span at once; the chart,
 * which takes longer to draw, follows.
 */
export const useHistoryPeriod = (timeSpan: TimeSpan) => {
  const [start, end] = useConvertTimeSpanStartEnd(useDeferredValue(timeSpan));
  return {
    startDateTime: formatHistoryRequestDate(start),
    endDateTime: formatHistoryRequestDate(end),
  };
};
