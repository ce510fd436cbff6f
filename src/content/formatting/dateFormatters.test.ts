import { SegmentType } from '~/api/types/SegmentType';
import {
  type DateValue,
  dateUtc,
  isWeekend,
  sortByDates,
  toDateTimeString,
} from '~/base/helpers/dates';
import {
  DAI18nLocale,
  ENI18nLocale,
  FOI18nLocale,
  GLI18nLocale,
  NBI18nLocale,
  NNI18nLocale,
  SEI18nLocale,
} from './i18nLocales';
import { inTimeZone } from './testing/inTimeZone';

const zones = ['UTC', 'Europe/Copenhagen', 'America/Nuuk'];

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2024-03-14T12:00:00Z') });
});

afterEach(() => {
  jest.useRealTimers();
});

const languages = [
  {
    formats: DAI18nLocale,
    short: '05.01.2024',
    long: '5. januar 2024',
    accessible: 'fredag den 5. januar 2024',
    words: ['I går', 'I dag', 'I morgen'],
  },
  {
    formats: FOI18nLocale,
    short: '05.01.2024',
    long: '5. januar 2024',
    accessible: 'fríggjadagur, 5. januar 2024',
    words: ['Í gjár', 'Í dag', 'Í morgin'],
  },
  {
    formats: NBI18nLocale,
    short: '05.01.2024',
    long: '5. januar 2024',
    accessible: 'fredag 5. januar 2024',
    words: ['I går', 'I dag', 'I morgen'],
  },
  {
    formats: NNI18nLocale,
    short: '05.01.2024',
    long: '5. januar 2024',
    accessible: 'fredag 5. januar 2024',
    words: ['I går', 'I dag', 'I morgon'],
  },
  {
    formats: SEI18nLocale,
    short: '2024-01-05',
    long: '5 januari 2024',
    accessible: 'fredag 5 januari 2024',
    words: ['I går', 'I dag', 'I morgon'],
  },
  {
    formats: ENI18nLocale,
    short: 'Jan 5, 2024',
    long: 'January 5, 2024',
    accessible: 'Friday, January 5, 2024',
    words: ['Yesterday', 'Today', 'Tomorrow'],
  },
  {
    formats: GLI18nLocale,
    short: '05.01.2024',
    long: '5. januaari 2024',
    accessible: 'tallimanngorneq, 5. januaari 2024',
    words: ['Ippassaq', 'Ullumi', 'Aqagu'],
  },
];

describe.each(zones)('calendar days in %s', (zone) => {
  test.each(languages)('$formats.locale', ({ formats, short, long, accessible, words }) => {
    inTimeZone(zone, () => {
      expect(formats.formatShortDate('2024-01-05')).toBe(short);
      expect(formats.formatLongDate('2024-01-05')).toBe(long);
      expect(formats.formatAccessibleDate('2024-01-05')).toBe(accessible);
      expect(['2024-03-13', '2024-03-14', '2024-03-15'].map(formats.formatLongDate)).toEqual(words);
      expect(formats.formatDateForSegment(SegmentType.BUSINESS, '2024-01-05')).toBe(short);
      expect(formats.formatDateForSegment(SegmentType.PRIVATE, '2024-03-14')).toBe(words[1]);
    });
  });

  test('are taken in UTC', () => {
    inTimeZone(zone, () => {
      expect(toDateTimeString('2024-03-14T23:30:00Z')).toBe('2024-03-14');
      expect(toDateTimeString('2024-03-14T00:30:00+01:00')).toBe('2024-03-13');
      expect(DAI18nLocale.formatShortDate(Date.parse('2024-12-31T23:59:00Z'))).toBe('31.12.2024');
    });
  });

  test.each([
    '2022-09-22T00:00:00+02:00',
    '2022-09-22T00:00:00.000+02:00',
    '2022-09-22T00:00:00',
    'Thu Sep 22 2022',
    'Thu Sep 22 2022 00:00:00 GMT+0200 (Central European Summer Time)',
  ])('stay the days that the bank means by %s', (midnight) => {
    inTimeZone(zone, () => {
      expect(DAI18nLocale.formatShortDate(midnight)).toBe('22.09.2022');
      expect(DAI18nLocale.formatLongDate(midnight)).toBe('22. september 2022');
      expect(toDateTimeString(midnight)).toBe('2022-09-22');
      expect(dateUtc(midnight).toISOString()).toBe('2022-09-22T00:00:00.000Z');
    });
  });
});

test('a payment that is made after midnight is made today', () => {
  jest.setSystemTime(Date.parse('2024-03-13T23:30:00Z'));
  expect(['2024-03-13', '2024-03-14', '2024-03-15'].map(DAI18nLocale.formatLongDate)).toEqual([
    'I går',
    'I dag',
    'I morgen',
  ]);
});

test.each([
  {
    zone: 'UTC',
    danish: '23:30',
    english: '11:30 PM',
    day: 'torsdag 29 2 februar',
    weekend: false,
  },
  {
    zone: 'Europe/Copenhagen',
    danish: '00:30',
    english: '12:30 AM',
    day: 'fredag 1 3 marts',
    weekend: true,
  },
  {
    zone: 'America/Nuuk',
    danish: '21:30',
    english: '9:30 PM',
    day: 'torsdag 29 2 februar',
    weekend: false,
  },
])(
  'times of day follow the clock of the phone in $zone',
  ({ zone, danish, english, day, weekend }) => {
    inTimeZone(zone, () => {
      const leapDay = '2024-02-29T23:30:00Z';
      expect(DAI18nLocale.formatTime(leapDay)).toBe(danish);
      expect(ENI18nLocale.formatTime(leapDay)).toBe(english);
      const parts = DAI18nLocale.getDateParts(leapDay);
      expect(`${parts.dayName} ${parts.day} ${parts.month} ${parts.monthName}`).toBe(day);
      expect(`${parts.hours}:${parts.minutes}`).toBe(danish);
      expect(isWeekend(new Date('2024-03-01T23:30:00Z'))).toBe(weekend);
    });
  },
);

test.each([
  { value: '2024-03-14T11:55:00Z', danish: '5 minutter siden', english: '5 minutes ago' },
  { value: '2024-03-16T12:00:00Z', danish: 'om 2 dage', english: 'in 2 days' },
  { value: '2023-03-14T12:00:00Z', danish: 'et år siden', english: 'a year ago' },
])('$value seen from now is "$english"', ({ value, danish, english }) => {
  expect(DAI18nLocale.formatRelativeTime(value)).toBe(danish);
  expect(ENI18nLocale.formatRelativeTime(value)).toBe(english);
});

test('a missing date is written as an empty text', () => {
  const { formatShortDate, formatLongDate, formatTime, formatRelativeTime } = DAI18nLocale;
  for (const format of [formatShortDate, formatLongDate, formatTime, formatRelativeTime]) {
    expect(format('')).toBe('');
    expect(format(null as unknown as DateValue)).toBe('');
  }
});

test('dates sort from early to late', () => {
  const days = ['2024-03-14', '2023-12-31', '2024-03-14T00:00:01Z', '2024-01-01'];
  expect(days.sort(sortByDates)).toEqual([
    '2023-12-31',
    '2024-01-01',
    '2024-03-14',
    '2024-03-14T00:00:01Z',
  ]);
  expect(sortByDates('2024-03-14', '2024-03-14')).toBe(-1);
});
