import { Country } from '~/api/types/Country';
import type { DateString } from '~/api/types/dates';
import { toDateTimeString } from '~/base/helpers/dates';

type BankDays = {
  readonly today: DateString;
  /** From today on. */
  readonly firstBankDay: DateString;
};

/** Overdue e-invoices are paid as soon as the bank can; Norwegian ones it takes on any day. */
export const getPaymentDay = (
  dueDate: DateString,
  country: Country,
  { today, firstBankDay }: BankDays,
): DateString => {
  const dueDay = toDateTimeString(dueDate);
  const firstDay = toDateTimeString(firstBankDay);
  if (country === Country.NO && dueDay <= today) {
    return today;
  }
  const isTooEarly = dueDay < firstDay;
  return isTooEarly ? firstDay : dueDay;
};
