import type { DecimalDescription } from '~/api/types/money';
import type { SecuritySearchResult } from '~/api/types/securities';
import { isDefined } from '~/base/helpers/values';

const GROUP_SIZE = 5;

const sortByDecimalValue = (a: DecimalDescription, b: DecimalDescription) =>
  a.decimalValue - b.decimalValue;

const pickFirst = (
  securities: readonly SecuritySearchResult[],
  getValue: (security: SecuritySearchResult) => DecimalDescription | undefined,
  isPicked: (value: number) => boolean,
  direction: 1 | -1,
) =>
  securities
    .flatMap((security) => {
      const value = getValue(security);
      return isDefined(value) && isPicked(value.decimalValue) ? [{ security, value }] : [];
    })
    .sort((a, b) => direction * sortByDecimalValue(a.value, b.value))
    .slice(0, GROUP_SIZE)
    .map(({ security }) => security);

const getChange = ({ changeToday }: SecuritySearchResult) => changeToday?.percentage;

/** What happened most on a market today. */
export const getSecurityGroups = (securities: readonly SecuritySearchResult[]) => ({
  winners: pickFirst(securities, getChange, (value) => value > 0, -1),
  losers: pickFirst(securities, getChange, (value) => value < 0, 1),
  mostTraded: pickFirst(
    securities,
    ({ volume }) => volume,
    () => true,
    -1,
  ),
});
