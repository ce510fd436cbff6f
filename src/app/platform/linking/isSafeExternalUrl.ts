/**
 * Whether an address that came from outside may be opened: http or https with a host, or a scheme
 * that the caller names itself ("bankid"). Script, data, file and blob addresses never pass.
 */
export function isSafeExternalUrl(
  url: string | null | undefined,
  appSchemes: readonly string[] = [],
): url is string {
  // Browsers drop tabs and line breaks inside an address before they read its scheme.
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec((url ?? '').replace(/[\t\n\r]/g, '').trim());
  const name = scheme?.[1]?.toLowerCase();
  if (!url || !name || forbiddenSchemes.has(name)) return false;
  if (name === 'http' || name === 'https') return /^\s*https?:\/\/[^/?#\\\s]/i.test(url);
  return appSchemes.some((scheme) => scheme.toLowerCase() === name);
}

const forbiddenSchemes = new Set(['javascript', 'vbscript', 'data', 'file', 'blob', 'about']);
