/** What a page in a browser's frame tells the app: a text, or an address that it moves to. */
export type FrameReport = { webView: 'message' | 'move'; data: string };

export const isFrameReport = (value: unknown): value is FrameReport =>
  typeof value === 'object' &&
  value !== null &&
  'webView' in value &&
  (value.webView === 'message' || value.webView === 'move') &&
  'data' in value &&
  typeof value.data === 'string';

const toScript = (code: string) => `<script>${code.replace(/<\/(script)/gi, '<\\/$1')}</script>`;

type Scripts = { appOrigin: string; before?: string; after?: string };

/**
 * The page as a frame can show it: with the channel that phones give their pages, and one for
 * moves, since nobody can read where a frame has gone. As a data address it has an origin of its
 * own, so that nothing in it reaches the app's storage.
 */
export function toFrameAddress(html: string, { appOrigin, before, after }: Scripts): string {
  const bridge = `(function () {
    var send = function (kind) {
      return function (data) {
        parent.postMessage({ webView: kind, data: String(data) }, ${JSON.stringify(appOrigin)});
      };
    };
    window.ReactNativeWebView = { postMessage: send('message') };
    window.reportMove = send('move');
  })();`;
  const start = toScript(bridge) + (before ? toScript(before) : '');
  const page = html.replace(/^\s*(<!doctype[^>]*>)?/i, (doctype) => doctype + start);
  return `data:text/html;charset=utf-8,${encodeURIComponent(page + (after ? toScript(after) : ''))}`;
}
