import type { Operation, Selection } from '~/api/endpoints/Operation';
import type { RequestConfiguration } from './RequestConfiguration';
import { encodePathValue, encodeQueryValue, replaceVariablesInUrl, type UrlValue } from './urls';
import type { VyxApiConfig } from './VyxApiConfig';

type Fields = Readonly<Record<string, unknown>>;

const select = (selection: Selection | undefined, fields: Fields | undefined) => {
  if (!selection || selection === 'payload' || !fields) {
    return selection && fields;
  }
  if ('without' in selection) {
    return Object.fromEntries(
      Object.entries(fields).filter(([name]) => !selection.without.includes(name)),
    );
  }
  return Object.fromEntries(
    selection.map((source) => {
      const [sentAs, field] = typeof source === 'string' ? [source, source] : source;
      return [sentAs, fields[field]];
    }),
  );
};

const isUrlValue = (value: unknown): value is UrlValue =>
  typeof value === 'string' || typeof value === 'number';

/** Values come from customers and from the back end: none may lead out of its place in the path. */
const fillPath = (path: string, fill: readonly string[], fields: Fields = {}) => {
  const queryStart = path.includes('?') ? path.indexOf('?') : path.length;
  const variables = [...path.matchAll(/\[(\w+)\]/g)].map(({ 1: name = '', index }, position) => {
    const field = fill[position];
    const value = field === undefined ? undefined : fields[field];
    const encode = index < queryStart ? encodePathValue : encodeQueryValue;
    return [name, isUrlValue(value) ? encode(value) : undefined] as const;
  });
  return replaceVariablesInUrl(path, Object.fromEntries(variables));
};

const getProviderUrl = (provider: Operation['provider'], config: VyxApiConfig) =>
  provider === 'access' ? config.accessProviderBaseUrl : config.signingProviderBaseUrl;

/** The request configuration of an operation's call, with the caller's own members on top. */
export const buildRequest = (
  operation: Operation,
  path: string,
  config: VyxApiConfig,
  fields: Fields | undefined,
  overrides: RequestConfiguration | undefined,
): RequestConfiguration => {
  const query = select(operation.query, fields);
  const body = select(operation.body, fields);
  return {
    method: operation.verb,
    url: operation.fill ? fillPath(path, operation.fill, fields) : path,
    urlTemplate: path,
    params: operation.queryDefaults ? { ...operation.queryDefaults, ...query } : query,
    ...(operation.writeQuery && { paramsSerializer: operation.writeQuery }),
    data: operation.bodyAlways ? { ...body, ...operation.bodyAlways } : body,
    ...(operation.bodyName && { bodyName: operation.bodyName }),
    ...(operation.provider && { baseURL: getProviderUrl(operation.provider, config) }),
    ...(operation.cache && { cache: true }),
    ...(operation.cache === 'timed' && { cacheTimeout: config.cacheTimeoutDefault }),
    ...(operation.debounce && { debounce: true }),
    ...(operation.bustCache && { bustCache: true }),
    ...(operation.answers && { answers: operation.answers }),
    ...overrides,
    ...(operation.headers && { headers: operation.headers }),
  };
};
