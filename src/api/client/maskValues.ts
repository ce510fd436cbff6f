const mask = '***';

/** Keeps the names and the shape of a record, so that a log can tell what was sent but not whose. */
export const maskValues = (value: unknown): unknown => {
  if (value === undefined || value === null) {
    return value;
  }
  if (Array.isArray(value)) {
    return value.map(maskValues);
  }
  const prototype: unknown = typeof value === 'object' && Object.getPrototypeOf(value);
  if (prototype === Object.prototype || prototype === null) {
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, maskValues(member)]),
    );
  }
  return mask;
};

/** Masks a text that may be JSON. */
export const maskText = (text: string): unknown => {
  try {
    return maskValues(JSON.parse(text));
  } catch {
    return mask;
  }
};

export const maskQuery = (url: string): string => url.replace(/=[^&#]*/g, `=${mask}`);
