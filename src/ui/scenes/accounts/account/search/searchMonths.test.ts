import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import { i18n } from '~/content/formatting/i18n';
import { getSearchMonths } from './getSearchMonths';

afterEach(() => jest.useRealTimers());

test('months go back from today, also from the last day of a long one', () => {
  jest.useFakeTimers({ now: new Date('2024-03-31T12:00:00Z') });
  const months = getSearchMonths(24, i18n(Country.DK, Locale.DA_DK));
  expect(months[0]).toEqual({
    dateFrom: '2024-03-01',
    dateTo: '2024-03-31',
    monthYear: 'Marts 2024',
    label: 'Mar',
  });
  expect(months[1]).toMatchObject({ dateFrom: '2024-02-01', dateTo: '2024-02-29', label: 'Feb' });
  expect(months.at(-1)).toMatchObject({ dateFrom: '2022-04-01', dateTo: '2022-04-30' });
});

test('the current month ends today, and is that of UTC', () => {
  jest.useFakeTimers({ now: new Date('2024-03-08T12:00:00Z') });
  expect(getSearchMonths(1, i18n(Country.DK, Locale.DA_DK))[0]?.dateTo).toBe('2024-03-08');
  jest.setSystemTime(new Date('2024-03-31T22:30:00Z'));
  expect(getSearchMonths(1, i18n(Country.DK, Locale.DA_DK))[0]?.dateTo).toBe('2024-03-31');
});
