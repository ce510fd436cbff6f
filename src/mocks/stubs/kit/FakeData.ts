import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { type DateValue, getDateInstance } from '~/base/helpers/dates';
import * as data from './localeData';

const YEAR = 365 * 24 * 60 * 60 * 1000;
const DAY = 24 * 60 * 60 * 1000;

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const toAscii = (text: string) =>
  text.toLowerCase().replaceAll('æ', 'ae').replaceAll('ø', 'oe').replaceAll('å', 'aa');

type Picked<List extends readonly unknown[]> = List extends readonly [unknown, ...unknown[]]
  ? List[number]
  : List[number] | undefined;

/** A stream of made-up values: the same seed gives the same values in the same order. */
export class FakeData {
  #state: number;

  constructor(seed: number) {
    this.#state = seed;
  }

  /** The "mulberry32" generator. */
  #nextBits(): number {
    this.#state = (this.#state + 0x6d2b79f5) | 0;
    let bits = Math.imul(this.#state ^ (this.#state >>> 15), this.#state | 1);
    bits ^= bits + Math.imul(bits ^ (bits >>> 7), bits | 61);
    return (bits ^ (bits >>> 14)) >>> 0;
  }

  /** From 0 up to, but not including, 1; fine enough for whole numbers beyond 32 bits. */
  fraction(): number {
    return ((this.#nextBits() >>> 5) * 2 ** 26 + (this.#nextBits() >>> 6)) / 2 ** 53;
  }

  /** Both ends included. Where no whole number lies between them, a number with two decimals. */
  whole(min = 0, max = 99_999): number {
    const first = Math.ceil(min);
    const last = Math.floor(max);
    return first > last
      ? this.decimal(min, max)
      : first + Math.floor(this.fraction() * (last - first + 1));
  }

  decimal(min = 0, max = 1, decimals = 2): number {
    const scale = 10 ** decimals;
    const first = Math.round(min * scale);
    const last = Math.max(first, Math.round(max * scale));
    return this.whole(first, last) / scale;
  }

  amountText(min = 0, max = 1000): string {
    return this.decimal(min, max).toFixed(2);
  }

  coin(): boolean {
    return this.fraction() < 0.5;
  }

  digits(count: number): string {
    return Array.from({ length: count }, () => this.whole(0, 9)).join('');
  }

  uuid(): string {
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
      (place === 'x' ? this.whole(0, 15) : this.whole(8, 11)).toString(16),
    );
  }

  // Picks

  /** Of a list that may be empty, possibly nothing. */
  pick<const List extends readonly unknown[]>(list: List): Picked<List> {
    return list[Math.floor(this.fraction() * list.length)] as Picked<List>;
  }

  shuffle<T>(list: readonly T[]): T[] {
    const shuffled = [...list];
    for (let last = shuffled.length - 1; last > 0; last -= 1) {
      const other = this.whole(0, last);
      [shuffled[last], shuffled[other]] = [shuffled[other] as T, shuffled[last] as T];
    }
    return shuffled;
  }

  /** At least one element of a list that has any. */
  pickSome<T>(list: readonly T[], count = this.whole(Math.min(1, list.length), list.length)): T[] {
    return this.shuffle(list).slice(0, count);
  }

  // Points in time

  between(from: DateValue, to: DateValue): Date {
    return new Date(this.whole(getDateInstance(from).getTime(), getDateInstance(to).getTime()));
  }

  past(years = 1, before: DateValue = Date.now()): Date {
    const end = getDateInstance(before).getTime();
    return this.between(end - years * YEAR, end - 1000);
  }

  future(years = 1, after: DateValue = Date.now()): Date {
    const start = getDateInstance(after).getTime();
    return this.between(start + 1000, start + years * YEAR);
  }

  recent(days = 1): Date {
    return this.between(Date.now() - days * DAY, Date.now());
  }

  // Texts

  word(length?: number): string {
    const words = data.fillerWords.filter((word) => !length || word.length === length);
    return this.pick(words) ?? '';
  }

  words(count = 3): string {
    return Array.from({ length: count }, () => this.word()).join(' ');
  }

  sentence(wordCount = this.whole(3, 10)): string {
    return `${capitalize(this.words(wordCount))}.`;
  }

  paragraph(sentenceCount = 3): string {
    return Array.from({ length: sentenceCount }, () => this.sentence()).join(' ');
  }

  paragraphs(count = 3): string {
    return Array.from({ length: count }, () => this.paragraph()).join('\n');
  }

  lines(count = this.whole(1, 5)): string {
    return Array.from({ length: count }, () => this.sentence()).join('\n');
  }

  adjective(): string {
    return this.pick(data.adjectives);
  }

  verb(): string {
    return this.pick(data.verbs);
  }

  // People and companies

  firstName(): string {
    return this.pick(data.firstNames);
  }

  lastName(): string {
    return this.pick(data.lastNames);
  }

  fullName(): string {
    return `${this.firstName()} ${this.lastName()}`;
  }

  jobArea(): string {
    return this.pick(data.jobAreas);
  }

  companyName(): string {
    return `${this.pick(data.companyFirstParts)} ${this.pick(data.companySecondParts)}`;
  }

  // Finance

  accountName(): string {
    return this.pick(data.accountNames);
  }

  bic(): string {
    const letter = () => String.fromCharCode(this.whole(65, 90));
    return `${letter()}${letter()}${letter()}${letter()}DK${this.digits(2)}`;
  }

  currencyCode(): CurrencyCode {
    return this.pick(Object.values(CurrencyCode))!;
  }

  cardNumber(): string {
    return `5${this.digits(15)}`;
  }

  // Addresses; those on the internet lead nowhere

  email(): string {
    return `${toAscii(this.firstName())}.${toAscii(this.lastName())}@example.com`;
  }

  url(): string {
    return `https://${toAscii(this.word())}.invalid`;
  }

  streetName(): string {
    return this.pick(data.streetNames);
  }

  secondaryAddress(): string {
    return `${this.whole(1, 5)}. ${this.pick(['tv.', 'mf.', 'th.'])}`;
  }

  streetAddress(withSecondary = false): string {
    const address = `${this.streetName()} ${this.whole(1, 150)}`;
    return withSecondary ? `${address}, ${this.secondaryAddress()}` : address;
  }

  postalCode(): string {
    return String(this.whole(1000, 9990));
  }

  city(): string {
    return this.pick(data.cities);
  }

  state(): string {
    return this.pick(data.regions);
  }

  country(): string {
    return this.pick(data.countryNames);
  }

  countryCode(): Country {
    return this.pick(Object.values(Country))!;
  }

  phoneNumber(): string {
    return String(this.whole(20_000_000, 99_999_999));
  }
}

export const createFakerInstance = (seed = 42): FakeData => new FakeData(seed);
