/** Follows a path such as "owner.address.city"; a missing step gives nothing. */
export const getAttributeFromDotNotation = (record: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>(
      (value, field) =>
        value === null || value === undefined
          ? undefined
          : (value as Readonly<Record<string, unknown>>)[field],
      record,
    );
