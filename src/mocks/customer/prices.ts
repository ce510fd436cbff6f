import type { Dayjs } from 'dayjs';
import { dateUtc } from '~/base/helpers/dates';

// Prices are made up by a formula: whoever asks for a price of one moment gets the same one, in a list,
// on a chart and in the value of a holding.

const FIRST_HOUR = 7;
export const CLOSING_HOUR = 15;
const DAY = 86_400_000;

const isTradingDay = (day: Dayjs) => day.day() !== 0 && day.day() !== 6;

const toClosing = (day: Dayjs) => day.startOf('day').hour(CLOSING_HOUR);

/** When the exchange closed last, at or before a moment. */
export const getClosing = (moment: Dayjs): Dayjs => {
  const closing = toClosing(moment);
  return closing.isAfter(moment) || !isTradingDay(closing)
    ? getClosing(closing.subtract(1, 'day').endOf('day'))
    : closing;
};

export const getClosingBefore = (closing: Dayjs) => getClosing(closing.subtract(1, 'minute'));

/** Between -1 and 1, always the same for the same numbers. */
const scatter = (seed: number, step: number) => {
  let bits = Math.imul(seed ^ Math.imul(step, 0x9e37_79b1), 0x85eb_ca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2_ae35);
  return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 31 - 1;
};

/** Ups and downs of one length, joined smoothly. */
const sway = (seed: number, day: number, length: number) => {
  const step = Math.floor(day / length);
  const part = day / length - step;
  const ease = part * part * (3 - 2 * part);
  return scatter(seed, step) * (1 - ease) + scatter(seed, step + 1) * ease;
};

const sways = [
  { length: 420, height: 0.22 },
  { length: 90, height: 0.1 },
  { length: 17, height: 0.04 },
  { length: 3, height: 0.015 },
  { length: 0.3, height: 0.006 },
  { length: 0.02, height: 0.0015 },
];

export type PriceFacts = {
  readonly seed: number;
  /** Around which the price moves, in the year 2026. */
  readonly level: number;
  /** How strongly it moves; a share has 1. */
  readonly risk: number;
};

export const getPriceAt = ({ seed, level, risk }: PriceFacts, moment: Dayjs) => {
  const day = moment.valueOf() / DAY;
  const change = sways.reduce(
    (sum, { length, height }, index) => sum + height * sway(seed * 7 + index, day, length),
    0,
  );
  const years = moment.diff('2026-01-01', 'year', true);
  return Math.round(level * Math.exp(risk * (change + 0.05 * years)) * 100) / 100;
};

const listDays = (start: Dayjs, end: Dayjs) =>
  Array.from(
    { length: Math.max(0, toClosing(end).diff(toClosing(start), 'day')) + 1 },
    (_, index) => toClosing(start.add(index, 'day')),
  ).filter((day) => isTradingDay(day) && !day.isAfter(end));

const listMoments = (closing: Dayjs, minutes: number) => {
  const opening = closing.hour(FIRST_HOUR);
  return Array.from({ length: closing.diff(opening, 'minute') / minutes + 1 }, (_, index) =>
    opening.add(index * minutes, 'minute'),
  );
};

/** When prices were made in a period: the shorter it is, the closer they are. */
export const listPriceMoments = (start: Dayjs, end: Dayjs): readonly Dayjs[] => {
  const days = end.diff(start, 'day');
  const lastClosing = getClosing(dateUtc(end));
  if (days <= 1) {
    return listMoments(lastClosing, 5);
  }
  const closings = listDays(start, lastClosing);
  return days <= 7 ? closings.flatMap((closing) => listMoments(closing, 60)) : closings;
};
