import { Country } from '~/api/types/Country';
import type { DateString } from '~/api/types/dates';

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
  if (country === Country.NO && dueDate <= today) {
    return today;
  }
  return dueDate < firstBankDay ? firstBankDay : dueDate;
};
