import { getDatePartsFactory } from '~/content/formatting/dateFormatters';
import { danishDates } from '~/content/formatting/dateLocales';
import { inTimeZone } from '~/content/formatting/testing/inTimeZone';
import {
  formatSectionDate,
  groupTransactionByYearMonth,
  sortSectionEntriesByDate,
} from './monthSections';

test.each(['America/Nuuk', 'Europe/Copenhagen', 'Pacific/Auckland'])(
  'months are those of the bank, also in %s',
  (timeZone) => {
    const days = ['2024-01-31', '2024-02-01', '2023-12-01', '2024-02-29'];
    inTimeZone(timeZone, () => {
      const sections = Object.entries(
        groupTransactionByYearMonth(days.map((bookingDate) => ({ bookingDate }))),
      )
        .toSorted(sortSectionEntriesByDate)
        .map(([month, rows]) => [
          formatSectionDate(month, getDatePartsFactory(danishDates)),
          rows.length,
        ]);
      expect(sections).toEqual([
        ['Februar 2024', 2],
        ['Januar 2024', 1],
        ['December 2023', 1],
      ]);
    });
  },
);
