import dayjs from 'dayjs';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { PaymentSpeedConfig } from '~/content/dataContext/SceneRendering';

export type PaymentSpeedOption = PaymentSpeedConfig['options'][number];
export type PaymentSpeedOptionFilter = (option: PaymentSpeedOption) => boolean;

/** For payments that all have the same speed. */
export const isNormalSpeed: PaymentSpeedOptionFilter = ({ type }) =>
  type === MoneyTransferPaymentSpeedType.NORMAL;

/** "14:00:00" is two o'clock today, by the phone's clock. */
export const convertDateTimeString = (time: string, today: Date = new Date()) => {
  const [hour = 0, minute = 0, second = 0] = time.split(':').map(Number);
  return dayjs(today).hour(hour).minute(minute).second(second).millisecond(0).toDate();
};

const isSameDayClosed = (now: Date, expiresAfter?: string, validAfter?: string) => {
  if (!expiresAfter) {
    return false;
  }
  const closing = convertDateTimeString(expiresAfter, now);
  if (now <= closing || !validAfter) {
    return now > closing;
  }
  const opening = convertDateTimeString(validAfter, now);
  return opening > closing ? now < opening : opening < closing && now > opening;
};

type Options = {
  readonly paymentSpeedOptions: readonly PaymentSpeedOption[];
  readonly localTimeAtBankCountry: Date;
  readonly sameDayExpiresAfter?: string;
  readonly sameDayValidAfter?: string;
  readonly paymentSpeedOptionFilter?: PaymentSpeedOptionFilter;
};

/** The speeds that can be chosen now: transfers of the same day have a closing time. */
export const filterPaymentSpeedOption = ({
  paymentSpeedOptions,
  localTimeAtBankCountry,
  sameDayExpiresAfter,
  sameDayValidAfter,
  paymentSpeedOptionFilter = () => true,
}: Options) => {
  const isClosed = isSameDayClosed(localTimeAtBankCountry, sameDayExpiresAfter, sameDayValidAfter);
  return paymentSpeedOptions
    .filter(({ type }) => !isClosed || type !== MoneyTransferPaymentSpeedType.SAME_DAY)
    .filter(paymentSpeedOptionFilter);
};
