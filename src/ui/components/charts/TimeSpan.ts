/** How far back a chart looks. */
export const TimeSpan = {
  YEAR_TO_DATE: 'YearToDate',
  DAY: 'Day',
  WEEK: 'Week',
  MONTH: 'Month',
  YEAR: 'Year',
  YEARS_3: 'Years3',
  YEARS_5: 'Years5',
} as const;
/**
 * The union of the values above, such as 'Day' or 'Years3', sharing the object's name.
 */
export type TimeSpan = (typeof TimeSpan)[keyof typeof TimeSpan];

export type TimeSpanChoice = { readonly id: TimeSpan; readonly label: string };
