import { getBankDay } from '~/api/queries/payments/bankClock';
import type { DateString } from '~/api/types/dates';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { initialTranferDateForPaymentSpeedOption } from '~/ui/scenes/payments/shared/speedOptionDates';
import { disabledWeekends } from '~/ui-catalog/kit/disabledWeekends';

const { NORMAL, SAME_DAY, EXPRESS } = MoneyTransferPaymentSpeedType;

const allSpeeds = [NORMAL, SAME_DAY, EXPRESS];

const today = dateUtc(getBankDay());
const weekends = disabledWeekends(today).map(toDateTimeString);
const todayAndWeekends = [
  toDateTimeString(today.toDate()),
  toDateTimeString(today.add(1, 'day').toDate()),
  ...weekends,
];

const createSample = (
  letter: string,
  title: string,
  disabledDays: readonly DateString[],
  defaultType: MoneyTransferPaymentSpeedType,
  speeds: readonly MoneyTransferPaymentSpeedType[],
) => ({
  title,
  idDate: `date${letter}`,
  idMoneyTransferPaymentSpeed: `paymentSpeed${letter}`,
  disabledDays,
  speedOptionConfig: { defaultType, options: speeds.map((type) => ({ type })) },
});

export type SpeedOptionSample = ReturnType<typeof createSample>;

export const threeSpeedsSample = createSample(
  'A',
  'PaymentDatePicker (3 options)',
  weekends,
  NORMAL,
  allSpeeds,
);

/** Dates of payments with the speeds that can be chosen, and the days on which banks are closed. */
export const speedOptionMocks = [
  threeSpeedsSample,
  createSample('B', 'PaymentDatePicker (1 option)', weekends, NORMAL, [NORMAL]),
  createSample('C', 'Today not a bankday (1 option)', todayAndWeekends, NORMAL, [NORMAL]),
  createSample('G', '!Bankday [NORMAL, SAME_DAY]', todayAndWeekends, NORMAL, [NORMAL, SAME_DAY]),
  createSample('D', 'Today: not a bankday [SAME_DAY]', todayAndWeekends, SAME_DAY, allSpeeds),
  createSample('E', 'Today: not a bankday [EXPRESS]', todayAndWeekends, EXPRESS, allSpeeds),
  createSample('F', 'Today: not a bankday [NORMAL]', todayAndWeekends, NORMAL, allSpeeds),
];

/** Of the sample's two fields. */
export const initialValues = ({
  idDate,
  idMoneyTransferPaymentSpeed,
  disabledDays,
  speedOptionConfig: { defaultType },
}: SpeedOptionSample) => ({
  [idDate]: initialTranferDateForPaymentSpeedOption(disabledDays, defaultType),
  [idMoneyTransferPaymentSpeed]: defaultType,
});
