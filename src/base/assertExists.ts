export const assertExists = <Value>(
  value: Value | null | undefined,
  message?: string,
): NonNullable<Value> => {
  if (value === null || value === undefined) {
    throw new Error(message || "Expected value doesn't exist");
  }
  return value;
};

type AllExisting<Fields> = { [Key in keyof Fields]-?: NonNullable<Fields[Key]> };

export const assertExistsAll = <Fields extends object>(
  record: Fields | null | undefined,
  message = '',
): AllExisting<Fields> => {
  const fields = assertExists<Fields>(record, message);
  const missing = Object.entries(fields)
    .filter(([, value]) => value === null || value === undefined)
    .map(([key]) => `Expected ${key} to be defined\n`);
  if (missing.length > 0) {
    throw new Error(`${message}\n${missing.join('')}`);
  }
  return fields as AllExisting<Fields>;
};
