import { isSecretName, MASK, maskSecretsInText } from '~/base/errors/maskSecrets';

/** What was sent to a service, received from it or typed by the customer: masked whole. */
const contentNames = new Set([
  'body',
  'data',
  'errormessage',
  'fields',
  'formvalues',
  'headers',
  'params',
  'payload',
  'request',
  'responsetext',
  'supplementalinformation',
  'values',
]);

const errorFields = ['name', 'message', 'stack', 'code', 'cause'] as const;

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** A switch such as `isTokenError` gives nothing away. */
const isMasked = (name: string, value: unknown) =>
  isPresent(value) &&
  typeof value !== 'boolean' &&
  (contentNames.has(name.toLowerCase().replace(/[^a-z]/g, '')) || isSecretName(name));

const isBuffer = (value: object) => ArrayBuffer.isView(value) || value instanceof ArrayBuffer;

const isStream = (value: object) => 'pipe' in value && typeof value.pipe === 'function';

const convertToJson = (value: object): unknown =>
  'toJSON' in value && typeof value.toJSON === 'function' ? value.toJSON() : value;

const serializeObject = (value: object, path: readonly object[]): unknown => {
  if (path.includes(value)) {
    return '[Circular]';
  }
  if (isBuffer(value)) {
    return '[object Buffer]';
  }
  if (isStream(value)) {
    return '[object Stream]';
  }
  const nextPath = [...path, value];
  const converted = convertToJson(value);
  if (converted !== value) {
    return serialize(converted, nextPath);
  }
  if (Array.isArray(value)) {
    return value.map((element) => serialize(element, nextPath));
  }
  const record = value as Record<string, unknown>;
  // An address may hold a customer's number; its template names the call as well.
  const read = (name: string) =>
    record[name === 'url' && record.urlTemplate ? 'urlTemplate' : name];
  const names = new Set([
    ...Object.keys(record),
    ...errorFields.filter((name) => isPresent(record[name])),
  ]);
  return Object.fromEntries(
    [...names]
      .filter((name) => typeof record[name] !== 'function')
      .map((name) => [name, isMasked(name, record[name]) ? MASK : serialize(read(name), nextPath)]),
  );
};

const serialize = (value: unknown, path: readonly object[]): unknown => {
  if (typeof value === 'string') {
    return maskSecretsInText(value);
  }
  if (typeof value === 'function') {
    return `[Function: ${value.name || 'anonymous'}]`;
  }
  return typeof value === 'object' && value !== null ? serializeObject(value, path) : value;
};

/**
 * The plain form of whatever was thrown. An error of the HTTP client carries its whole request, so
 * everything that leaves the app for a tracking service goes through here.
 */
export const serializeError = (value: unknown): unknown => serialize(value, []);

/** The same for a record whose fields the caller knows. */
export const withoutSecrets = <Fields extends object>(record: Fields) =>
  serializeError(record) as Fields;
