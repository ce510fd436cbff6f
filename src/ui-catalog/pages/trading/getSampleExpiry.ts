import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import {
  type ExpiryDateTimeConfig,
  getExpiryDateTimeConfig,
} from '~/ui/scenes/trading/security/expiryDays';
import { disabledWeekends } from '~/ui-catalog/kit/disabledWeekends';

const DAYS = 12;

/** Without a chosen day, an order of the catalogue stands for twelve days at most. */
export const getSampleExpiry = (today = dateUtc()): ExpiryDateTimeConfig => {
  const config = getExpiryDateTimeConfig(disabledWeekends(today), today);
  const days = Array.from({ length: DAYS }, (_, index) =>
    toDateTimeString(today.add(index + 1, 'day').toDate()),
  );
  const fallbackExpiryDay = days.findLast((day) => !config.disabledExpiryDays.includes(day));
  return { ...config, fallbackExpiryDay: assertExists(fallbackExpiryDay) };
};
