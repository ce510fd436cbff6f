const escapePattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const getOrigin = (url: string) => /^[a-z][a-z0-9+.-]*:(\/\/)?[^/?#]*/i.exec(url)?.[0] ?? '';

/** Whether an address begins with one of these origins, in which "*" stands for any text. */
export const isFromOrigins = (url: string, origins: readonly string[]) =>
  ['about:blank', ...origins].some((origin) =>
    new RegExp(`^${origin.split('*').map(escapePattern).join('.*')}`).test(getOrigin(url)),
  );
