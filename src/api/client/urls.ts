import { decodeSafely } from '~/base/helpers/urls';

const placeholderPattern = /\[(\w+)\]/g;

export type UrlValue = string | number;

/**
 * Fills "[NAME]" placeholders; names match without regard to case. Values go in as they are, so
 * callers encode them first. A placeholder without a value stays.
 */
export const replaceVariablesInUrl = (
  template: string,
  variables: Readonly<Record<string, UrlValue | undefined>>,
): string => {
  const values = new Map(
    Object.entries(variables).map(([name, value]) => [name.toUpperCase(), value]),
  );
  return template.replace(placeholderPattern, (placeholder, name: string) =>
    String(values.get(name.toUpperCase()) ?? placeholder),
  );
};

const encodeCharacters = (value: UrlValue, unsafe: RegExp) =>
  String(value).replace(unsafe, encodeURIComponent);

/** Keeps a value inside its path segment. What is percent-encoded already stays as it is. */
export const encodePathValue = (value: UrlValue): string => {
  const encoded = encodeCharacters(value, /[/?#\\\s\p{Cc}]|%(?![\da-f]{2})/giu);
  // Browsers and some servers decode a path before they resolve it.
  if (/(^|[/\\])\.{1,2}($|[/\\])/.test(decodeSafely(encoded))) {
    throw new Error('A path value must hold no relative path segment');
  }
  return encoded;
};

/** Keeps a value inside its query parameter. What is percent-encoded already stays as it is. */
export const encodeQueryValue = (value: UrlValue): string =>
  encodeCharacters(value, /[/?#\\&+=\s\p{Cc}]|%(?![\da-f]{2})/giu);

/**
 * Who gets a call to this address; nothing for a path, which belongs to whatever it is put behind. A
 * backslash ends no host: iPhones take what stands before it for a user name.
 */
export const getHost = (url: string): string | undefined =>
  /^([a-z][a-z\d+.-]*:([/\\]{2})?|[/\\]{2})[^/?#]*/i.exec(url)?.[0].toLowerCase();

export const toQueryString = (
  parameters: Readonly<Record<string, string | number | boolean>>,
): string =>
  Object.entries(parameters)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');

/** Writes a list as one parameter per element; parameters without a value are left out. */
export const serializeParamsWithArrays = (parameters: Readonly<Record<string, unknown>>): string =>
  Object.entries(parameters)
    .flatMap(([name, value]) =>
      (Array.isArray(value) ? value : [value]).map((item) => [name, item]),
    )
    .filter(([, item]) => item !== undefined && item !== null)
    .map(([name, item]) => `${encodeURIComponent(name)}=${encodeURIComponent(item)}`)
    .join('&');

const anySegment = '[^/]+';

const toPattern = (template: string, toPlaceholderPattern: (placeholder: string) => string) =>
  template
    .split(/(\[\w+\])/)
    .map((part, index) =>
      index % 2 === 1 ? toPlaceholderPattern(part) : part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'),
    )
    .join('');

/** Matches whole paths made from the template; a placeholder stands for one non-empty segment. */
export const templatePathToRegex = (template: string): RegExp =>
  new RegExp(`^${toPattern(template, () => anySegment)}$`);

/** What stands at the placeholder's place ("[ID]") in a URL made from the template. */
export const getVariableFromEndpoint = (
  template: string,
  placeholder: string,
  url: string,
): string => {
  const pattern = toPattern(template, (part) => (part === placeholder ? '([^/?#&]*)' : anySegment));
  return decodeSafely(new RegExp(`${pattern}(?:[?#].*)?$`).exec(url)?.[1] ?? '');
};
