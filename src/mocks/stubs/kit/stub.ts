import { createFakerInstance, type FakeData } from './FakeData';

export type Stub<T> = (overrides?: Partial<T>, fake?: FakeData) => T;

/**
 * Makes a function that gives a record. Without a generator of its caller's it gives the same
 * record on every call. The factory draws all values before it lays the overrides over the record,
 * so that they never change the values of other fields.
 */
export const stub =
  <T extends object>(factory: (fake: FakeData, overrides: Partial<T>) => T): Stub<T> =>
  (overrides = {}, fake = createFakerInstance()) =>
    factory(fake, overrides);
