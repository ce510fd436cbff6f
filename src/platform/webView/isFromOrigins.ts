import type { WebViewSource } from './types';

const escapePattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const getOrigin = (url: string) =>
  /^[a-z][a-z0-9+.-]*:(\/\/)?[^/?#\\]*/i.exec(url)?.[0].toLowerCase() ?? '';

/** Whether an address is of one of these origins, in which "*" stands for any text. */
export const isFromOrigins = (url: string, origins: readonly string[]) =>
  ['about:blank', ...origins].some((origin) =>
    new RegExp(`^${origin.split('*').map(escapePattern).join('.*')}(:\\d+)?$`, 'i').test(
      getOrigin(url),
    ),
  );

/** Whether a message comes from the page that was asked for: links may have led to anybody's since. */
export const isFromSource = (sender: string, source: WebViewSource) =>
  'uri' in source ? getOrigin(sender) === getOrigin(source.uri) : !/^https?:/i.test(sender);
