import { notNil } from '~/base/helpers/values';

/** A number or a boolean is never empty. */
export const notNilOrEmpty = <T>(value: T): value is NonNullable<T> => {
  if (!notNil(value)) {
    return false;
  }
  if (typeof value === 'string' || Array.isArray(value)) {
    return value.length > 0;
  }
  return typeof value !== 'object' || Object.keys(value).length > 0;
};

export const canBeCompared = (value: unknown): value is string | number | boolean =>
  ['string', 'number', 'boolean'].includes(typeof value);

export const isReadonlyArray = (value: unknown): value is readonly unknown[] =>
  Array.isArray(value);

/** Whether a record has a key, whatever stands under it. */
export const hasKey = <K extends string>(value: unknown, key: K): value is Record<K, unknown> =>
  typeof value === 'object' && value !== null && key in value;

/** Whether a record holds something under a key: nothing empty, no 0 and no false. */
export const hasValue = <K extends string>(value: unknown, key: K): value is Record<K, unknown> =>
  hasKey(value, key) && Boolean(value[key]);
