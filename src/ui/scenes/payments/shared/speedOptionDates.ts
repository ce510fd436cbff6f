import { getBankDay } from '~/api/queries/payments/bankClock';
import type { DateString } from '~/api/types/dates';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { type DateValue, dateUtc, toDateTimeString } from '~/base/helpers/dates';
import type { SpeedOptionLabels } from './paymentLabelSources';

export const speedOptionsToLabels =
  (labels: SpeedOptionLabels) =>
  (speed: MoneyTransferPaymentSpeedType | undefined): { label: string; note: string } => {
    switch (speed) {
      case MoneyTransferPaymentSpeedType.EXPRESS:
        return { label: labels.expressTransferLabel, note: labels.expressTransferNote };
      case MoneyTransferPaymentSpeedType.SAME_DAY:
        return { label: labels.sameDayTransferLabel, note: labels.sameDayTransferNote };
      default:
        return { label: labels.standardTransferLabel, note: labels.standardTransferNote };
    }
  };

/** Express transfers are made today, also when the banks are closed. */
export const datePickerDisabledDays = (
  speed: MoneyTransferPaymentSpeedType,
  disabledDays: readonly DateString[],
) => {
  const today = getBankDay();
  return speed === MoneyTransferPaymentSpeedType.EXPRESS
    ? disabledDays.filter((day) => day !== today)
    : disabledDays;
};

/** The given day, or else the first one after it that is not disabled. */
export const findNextAvailableBankDay = (
  disabledDays: readonly DateString[],
  from: DateValue = getBankDay(),
): Date => {
  let day = dateUtc(toDateTimeString(from));
  while (disabledDays.includes(toDateTimeString(day.toDate()))) {
    day = day.add(1, 'day');
  }
  return day.toDate();
};

/** The first day on which a transfer of this speed can be made. */
export const initialTranferDateForPaymentSpeedOption = (
  disabledDays: readonly DateString[],
  speed: MoneyTransferPaymentSpeedType = MoneyTransferPaymentSpeedType.NORMAL,
) => findNextAvailableBankDay(datePickerDisabledDays(speed, disabledDays));
