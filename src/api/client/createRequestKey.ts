const objectNumbers = new WeakMap<object, number>();
let lastObjectNumber = 0;

/** Forms and files cannot be compared by content: each is equal only to itself. */
const numberObject = (value: object): string => {
  let number = objectNumbers.get(value);
  if (number === undefined) {
    lastObjectNumber += 1;
    number = lastObjectNumber;
    objectNumbers.set(value, number);
  }
  return `#${number}`;
};

const isPlainRecord = (value: object): value is Record<string, unknown> => {
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
};

const write = (value: unknown): string => {
  if (typeof value !== 'object' || value === null) {
    return JSON.stringify(value) ?? 'null';
  }
  if (Array.isArray(value)) {
    return `[${value.map(write).join(',')}]`;
  }
  if (value instanceof Date || value instanceof URLSearchParams) {
    return JSON.stringify(String(value));
  }
  if (!isPlainRecord(value)) {
    return numberObject(value);
  }
  const members = Object.keys(value)
    .filter((name) => value[name] !== undefined)
    .sort()
    .map((name) => `${JSON.stringify(name)}:${write(value[name])}`);
  return `{${members.join(',')}}`;
};

/** The transport gets a body already written as text. */
const parseBody = (data: unknown): unknown => {
  if (typeof data !== 'string') {
    return data;
  }
  try {
    return JSON.parse(data);
  } catch {
    return data;
  }
};

/** Equal for calls with equal path, body and parameters, in whatever order their members stand. */
export const createRequestKey = ({
  url,
  data,
  params,
}: {
  readonly url?: string;
  readonly data?: unknown;
  readonly params?: unknown;
}): string => write([url, parseBody(data), params]);
