import { createFakerInstance } from './FakeData';

type Enumeration = Readonly<Record<string, string | number>>;

/** Shared by all stubs, for the whole life of the process. */
const fake = createFakerInstance();

/** Each value with an even chance, in the enumeration's order; possibly none. */
export const randomEnumValues = <T extends Enumeration>(enumeration: T): T[keyof T][] =>
  (Object.values(enumeration) as T[keyof T][]).filter(() => fake.coin());

export const randomEnumValue = <T extends Enumeration>(enumeration: T): T[keyof T] =>
  fake.pick(Object.values(enumeration) as T[keyof T][])!;
