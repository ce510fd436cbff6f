import { call, put } from 'typed-redux-saga';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { fetchBankDays } from '~/api/queries/payments/useBankDays';
import { fetchForeignTransferDays } from '~/api/queries/payments/useForeignTransferDays';
import type { DateString } from '~/api/types/dates';
import { toDateTimeString } from '~/base/helpers/dates';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { getNextBankDayFromDate, mapBankDays, mapForeignTransferDays } from '../shared/bankDays';

/** The payment opens all the same, and the customer chooses its date. */
function* reportMissingDays(error: unknown) {
  yield* put(ErrorHandlerActions.throwError(error, NO_ACTION_ERROR_CONFIG));
}

/** The first bank day from the given one on; a payment can have waited until its day was over. */
export function* getValidTransferDate(date?: DateString) {
  try {
    const { workingDays } = mapBankDays(yield* call(fetchBankDays));
    return getNextBankDayFromDate(workingDays, date);
  } catch (error) {
    yield* reportMissingDays(error);
    return undefined;
  }
}

/** As text, which forms of payment slips take: now, if no day is known. */
export function* getValidTransferTime(date?: DateString) {
  const validDate = yield* getValidTransferDate(date);
  return (validDate ?? new Date()).toISOString();
}

export function* getValidForeignTransferDate(date?: DateString) {
  try {
    const days = yield* call(fetchForeignTransferDays);
    const { nextAvailableTransferDate } = mapForeignTransferDays(days, date);
    return nextAvailableTransferDate ? toDateTimeString(nextAvailableTransferDate) : getBankDay();
  } catch (error) {
    yield* reportMissingDays(error);
    return getBankDay();
  }
}
