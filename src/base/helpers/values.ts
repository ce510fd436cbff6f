export const isDefined = <Value>(value: Value): value is NonNullable<Value> =>
  value !== undefined && value !== null;

export const notNil = isDefined;

/** Records and lists. */
export const isObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null;

export const isObjectWithProperty = <Key extends PropertyKey>(
  value: unknown,
  key: Key,
): value is Record<Key, unknown> => isObject(value) && Object.hasOwn(value, key);

const isEmpty = (value: unknown) =>
  value === '' || (isObject(value) && Object.keys(value).length === 0);

export const nilOrEmpty = (value: unknown): value is null | undefined | '' =>
  !isDefined(value) || isEmpty(value);

/** An absent value is not empty: see `nilOrEmpty`. */
export const notEmpty = (value: unknown) => !isEmpty(value);

export const firstCharUpper = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The number of values in a record. */
export const size = (record: object) => Object.keys(record).length;

const isRecord = (value: unknown): value is object =>
  isObject(value) && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/** A copy that lacks what is null, in all its records and lists. */
export const withoutNulls = <Value>(value: Value): Value => {
  if (Array.isArray(value)) {
    return value.filter((row) => row !== null).map((row) => withoutNulls(row)) as Value;
  }
  return isRecord(value)
    ? (Object.fromEntries(
        Object.entries(value)
          .filter(([, member]) => member !== null)
          .map(([name, member]) => [name, withoutNulls(member)]),
      ) as Value)
    : value;
};
