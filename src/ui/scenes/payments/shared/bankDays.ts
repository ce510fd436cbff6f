import { getBankDay } from '~/api/queries/payments/bankClock';
import type { ForeignTransferDay } from '~/api/types/foreignTransfers';
import type { BankDay } from '~/api/types/payments';
import { type DateValue, getDateInstance, readInUtc, toDateTimeString } from '~/base/helpers/dates';

export const mapBankDays = (bankDays: readonly BankDay[]) => {
  const lastDay = bankDays.at(-1);
  const daysThat = (areBankDays: boolean) =>
    bankDays
      .filter(({ isBankDay }) => isBankDay === areBankDays)
      .map(({ date }) => readInUtc(date).toDate());
  return {
    workingDays: daysThat(true),
    nonBankingDays: daysThat(false),
    endDate: lastDay && readInUtc(lastDay.date).toDate(),
    hasBankDays: bankDays.length > 0,
  };
};

/** The first of the days, in their order, that is the given one or comes after it. */
export const getNextBankDayFromDate = (days: readonly Date[], from: DateValue = getBankDay()) => {
  const firstDay = toDateTimeString(from);
  return days.find((day) => toDateTimeString(day) >= firstDay);
};

/** A payment abroad can be made on days that have a priority for it. */
export const mapForeignTransferDays = (
  days: readonly ForeignTransferDay[],
  referenceDate?: DateValue,
) => {
  const daysThat = (areEnabled: boolean) =>
    days
      .filter(({ transferPriorities }) => Boolean(transferPriorities?.length) === areEnabled)
      .map(({ date }) => toDateTimeString(date));
  const enabledDays = daysThat(true);
  return {
    enabledDays,
    maxDate: enabledDays.at(-1),
    disabledDays: daysThat(false),
    nextAvailableTransferDate: getNextBankDayFromDate(
      enabledDays.map(getDateInstance),
      referenceDate && readInUtc(referenceDate).toDate(),
    ),
    initialDate: new Date(enabledDays[0] ?? Number.NaN),
  };
};
