import { createLogger } from '~/base/createLogger';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';

const logger = createLogger('ratingDate');

/** When the customer is asked next, counted in calendar months from today. */
export const scheduleRating = async (months: number) => {
  const date = dateUtc().add(months, 'month').format('YYYY-MM-DD');
  await storeSecurely(StorageKey.RATING_DATE, date).catch((error) => logger.warn(String(error)));
};

/** Customers know the app for a month before the first question. */
export const isRatingDue = async () => {
  const date = await readSetting<string>(StorageKey.RATING_DATE);
  if (!date) {
    await scheduleRating(1);
    return false;
  }
  // Days in this form compare as texts.
  return toDateTimeString(Date.now()) >= date;
};
