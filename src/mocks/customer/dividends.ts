import { SecurityType } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import type { DemoSecurity } from './securities';

/** What a share has paid: each April a little more than the year before. The latest comes first. */
export const listDividends = ({ securityType, level }: DemoSecurity) => {
  const day = dateUtc().month(3).date(15).startOf('day');
  const latest = day.isAfter(dateUtc()) ? day.subtract(1, 'year') : day;
  return securityType === SecurityType.SHARE
    ? [0, 1, 2].map((years) => ({
        day: latest.subtract(years, 'year'),
        value: Math.round(level * (3 - years * 0.4)) / 100,
      }))
    : [];
};
