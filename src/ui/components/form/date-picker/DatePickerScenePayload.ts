import type { DateValue } from '~/base/helpers/dates';

/** What the screen with the calendar is opened with. Days are written YYYY-MM-DD. */
export type DatePickerScenePayload = {
  date?: string;
  /** Its month is shown first. */
  initialDate?: DateValue;
  minDate?: DateValue;
  maxDate?: DateValue;
  disabledDays?: readonly string[];
  showClearButton?: boolean;
  /** Without a date when the customer closes the screen. */
  onDatePicked?: (date?: Date) => void;
  onClearDate?: () => void;
};
