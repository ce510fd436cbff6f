const forbiddenSchemes = new Set([
  'javascript',
  'vbscript',
  'data',
  'file',
  'blob',
  'filesystem',
  'about',
  'content',
]);

const getScheme = (url: string | null | undefined) =>
  // Browsers drop tabs and line breaks inside an address before they read its scheme.
  /^([a-z][a-z0-9+.-]*):/i.exec((url ?? '').replace(/[\t\n\r]/g, '').trim())?.[1]?.toLowerCase();

/**
 * Whether an address that came from outside may be opened: http or https with a host, or a scheme
 * that the caller names itself ("bankid"). Script, data, file and blob addresses never pass.
 */
export function isSafeExternalUrl(
  url: string | null | undefined,
  appSchemes: readonly string[] = [],
): url is string {
  const scheme = getScheme(url);
  if (!url || !scheme || forbiddenSchemes.has(scheme)) {
    return false;
  }
  if (scheme === 'http' || scheme === 'https') {
    return /^\s*https?:\/\/[^/?#\\\s]/i.test(url);
  }
  return appSchemes.some((appScheme) => appScheme.toLowerCase() === scheme);
}

/** As above, for addresses that may belong to any other app. */
export const isSafeAppUrl = (url: string | null | undefined): url is string =>
  isSafeExternalUrl(url, [getScheme(url) ?? '']);

/** Whether nobody on the way can read or change what is exchanged with this address. */
export const isHttpsUrl = (url: string | null | undefined): url is string =>
  isSafeExternalUrl(url) && getScheme(url) === 'https';
