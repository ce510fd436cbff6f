import { getBankDay } from '~/api/queries/payments/bankClock';
import type { DateString } from '~/api/types/dates';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { type DateValue, toDateTimeString } from '~/base/helpers/dates';
import type { PaymentSpeedOption } from '../internal/paymentSpeedOptions';
import { datePickerDisabledDays } from '../shared/speedOptionDates';

const { NORMAL, EXPRESS } = MoneyTransferPaymentSpeedType;

/** The speed that a payment on the chosen day can have: only a normal one can wait. */
export const getSpeedForDay = (
  speed: MoneyTransferPaymentSpeedType,
  day: DateValue,
  disabledBankDays: readonly DateString[],
  today = getBankDay(),
): MoneyTransferPaymentSpeedType => {
  if (toDateTimeString(day) !== today) {
    return NORMAL;
  }
  return disabledBankDays.includes(today) ? EXPRESS : speed;
};

/** The days that can't be chosen, whatever the speed. */
export const disabledDaysFilter = (
  disabledDays: readonly DateString[],
  options: readonly PaymentSpeedOption[],
) =>
  datePickerDisabledDays(
    options.some(({ type }) => type === EXPRESS) ? EXPRESS : NORMAL,
    disabledDays,
  );
