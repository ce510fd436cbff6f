import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import { i18n } from '~/content/formatting/i18n';
import { getSlotPlace } from '~/ui/components/form/wheel-select/wheelGeometry';
import { getMonthDrum } from './getMonthDrum';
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

test.each([
  [0, 0, 1, 1],
  [1, 53.15, 0.9872, 0.951],
  [3, 139.15, 0.9016, 0.588],
  [5, 172, 0.7908, 0],
])('%d months from the middle, the drum of a screen of 400 points shows less', (...row) => {
  const [months, distance, size, opacity] = row;
  const place = getSlotPlace(-months, getMonthDrum(400));
  expect(place.x).toBeCloseTo(distance, 1);
  expect(place.scale).toBeCloseTo(size, 3);
  expect(place.opacity).toBeCloseTo(opacity, 3);
});
