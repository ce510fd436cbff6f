import { useMemo } from 'react';
import type { BankDay } from '~/api/types/payments';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { mapBankDays } from '../shared/bankDays';

const getLastDayWithoutBankDays = () => dateUtc().add(1, 'year').add(1, 'day').toDate();

/** Which days a payment can't have. Money moves between own accounts on all days. */
export const getBankDaysDatePickerOptions = (
  bankDays: readonly BankDay[],
  ignoreBankDays: boolean,
) => {
  const { nonBankingDays, endDate } = mapBankDays(ignoreBankDays ? [] : bankDays);
  return {
    disabledDays: nonBankingDays.map(toDateTimeString),
    maxDate: toDateTimeString(endDate ?? getLastDayWithoutBankDays()),
  };
};

export const useBankDaysDatePickerOptions = (
  bankDays: readonly BankDay[],
  ignoreBankDays: boolean,
) =>
  useMemo(() => getBankDaysDatePickerOptions(bankDays, ignoreBankDays), [bankDays, ignoreBankDays]);
