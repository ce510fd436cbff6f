export class BaseError extends Error {
  readonly code?: string | number;

  constructor(message?: string, code?: string | number) {
    super(message);
    this.code = code;
  }

  override toString(): string {
    const code = this.code ? ` (${this.code})` : '';
    return `${this.name}${code}: ${this.message}`;
  }
}

export class AssertionError extends BaseError {
  override readonly name = 'AssertionError';
}

export const SharedAppErrorCode = {
  UNABLE_TO_FETCH_CONSENTS: 'UNABLE_TO_FETCH_CONSENTS',
} as const;
export type SharedAppErrorCode = (typeof SharedAppErrorCode)[keyof typeof SharedAppErrorCode];

export class SharedAppError extends BaseError {
  override readonly name = 'SharedAppError';

  constructor(
    message: string,
    override readonly code: SharedAppErrorCode,
    readonly origin: unknown,
  ) {
    super(message, code);
  }
}

/** Codes of the content client's errors. */
export const ApiErrorCode = {
  UNKNOWN: -1,
  TIMEOUT: 0,
  NO_RESPONSE: 1,
  OFFLINE: 30,
  DATA_CONTEXT_FAILED: 100,
  KILL_SWITCH_FAILED: 101,
} as const;
export type ApiErrorCode = (typeof ApiErrorCode)[keyof typeof ApiErrorCode];

export class ApiError extends BaseError {
  override readonly name = 'ApiError';

  constructor(
    message: string,
    override readonly code: ApiErrorCode,
    readonly originalError?: unknown,
  ) {
    super(message, code);
  }
}

/** Errors reach telemetry, so a record shows its field names only, never what they hold. */
export const describeValue = (value: unknown): string => {
  if (Array.isArray(value)) {
    return `a list of ${value.length}`;
  }
  if (typeof value === 'object' && value !== null) {
    return `{${Object.keys(value).join(', ')}}`;
  }
  return String(value);
};

export function assertIsDefined<T>(value: T, message?: string): asserts value is NonNullable<T> {
  if (value === undefined || value === null) {
    throw new AssertionError(
      message || `Expected 'value' to be defined, but received ${describeValue(value)}`,
    );
  }
}

export const assertIsDefinedSilently = <T>(value: T): value is NonNullable<T> =>
  value !== undefined && value !== null;

export function assertTruthy(value: unknown, message?: string): asserts value {
  if (!value) {
    throw new AssertionError(message || 'Not a truthy value');
  }
}

/** Closes a case distinction: does not compile while a case is missing. */
export function assertUnreachable(value: never, message?: string): never {
  throw new AssertionError(message ?? `Unexpected value: ${describeValue(value)}`);
}

/** Closes a case distinction where a value that a newer back end sends is passed on. */
export const assertUnreachableSilently = <T = never>(value: never): T => value;

export const assertIsNotEmptyArray = <T>(array: readonly T[], message?: string) => {
  if (array.length === 0) {
    throw new AssertionError(
      message || `Expected 'value' to be defined, but received ${describeValue(array)}`,
    );
  }
  return array as readonly [T, ...T[]];
};

export const assertKeys = <T extends object, K extends keyof T>(
  record: T,
  keys: readonly K[],
): T & { [P in K]-?: NonNullable<T[P]> } => {
  for (const key of keys) {
    assertIsDefined(record[key], `'${String(key)}' is not defined`);
  }
  return { ...record } as T & { [P in K]-?: NonNullable<T[P]> };
};
