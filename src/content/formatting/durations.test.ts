import { getDurationYearsMonthsAndDays, toISODurationFormat } from './durations';
import { DAI18nLocale, ENI18nLocale } from './i18nLocales';

test.each([
  { duration: 'P1Y2M3D', parts: { years: 1, months: 2, days: 3 }, words: '1 år 2 måneder 3 dage' },
  { duration: 'P18M', parts: { months: 18 }, words: '18 måneder' },
  { duration: 'P0Y6M', parts: { years: 0, months: 6 }, words: '6 måneder' },
  { duration: 'PT12H', parts: {}, words: '' },
  { duration: '12M', parts: {}, words: '' },
])('$duration is "$words"', ({ duration, parts, words }) => {
  expect(getDurationYearsMonthsAndDays(duration)).toEqual(parts);
  expect(DAI18nLocale.formatDuration(duration)).toBe(words);
});

test('plural words serve a single year too', () => {
  expect(ENI18nLocale.formatDuration('P1Y6M')).toBe('1 years 6 months');
});

test('the back end always gets the years, and months only when there are some', () => {
  expect(toISODurationFormat(5, 0)).toBe('P5Y');
  expect(toISODurationFormat(0, 6)).toBe('P0Y6M');
});
