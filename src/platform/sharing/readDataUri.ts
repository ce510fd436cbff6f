export type DataUri = { type: string; base64: string; fileName: string };

const extensions: Record<string, string> = { jpeg: 'jpg', plain: 'txt', 'svg+xml': 'svg' };

/** The parts of a Base64 data URI, with a file name that is safe on every system. */
export function readDataUri(uri: string, fileName?: string): DataUri | undefined {
  const match = /^data:([\w.+-]+\/([\w.+-]+))?(?:;[^;,]+)*;base64,/i.exec(uri);
  if (!match) {
    return undefined;
  }
  const [start, type = 'application/octet-stream', kind = 'bin'] = match;
  const safeName = fileName?.replace(/[\\/:*?"<>|\p{Cc}]/gu, '_').replace(/^\.+/, '');
  return {
    type,
    base64: uri.slice(start.length),
    fileName: safeName || `document.${extensions[kind] ?? kind}`,
  };
}
