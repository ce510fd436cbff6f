import { assertExists } from '~/base/assertExists';
import type { DateValue } from '~/base/helpers/dates';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { getNextBankDayFromDate } from './bankDays';
import { useFetchAndMapBankDays } from './useFetchAndMapBankDays';

/** Nothing while the bank days load. */
export const useGetNextAvailableBankDay = (from?: DateValue) => {
  const { data, error } = useFetchAndMapBankDays();
  useErrorHandler(error);
  return (
    data &&
    assertExists(
      getNextBankDayFromDate(data.workingDays, from),
      'Expected to find an available bank day',
    )
  );
};
