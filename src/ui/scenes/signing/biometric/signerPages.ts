import { textToBase64 } from '~/platform/crypto/base64';
import { escapeHtml } from '~/platform/webView/escapeHtml';

/** A text as a literal in a script; older web views take two Unicode separators for line ends. */
const toLiteral = (text: string) =>
  JSON.stringify(text).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');

/** Starts the access provider's signer page, and gives it a way to answer. */
export const injectedJavaScriptTemplate = (samlAssertion: string, signText: string) => `
(function () {
  var dispatch = function (message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  };
  var bridge = {
    dispatch: dispatch,
    log: function (message) { dispatch({ type: 'log', message: message }); },
    setSignature: function (signature) { dispatch({ type: 'success', signature: signature }); },
    error: function (code, message) { dispatch({ type: 'error', code: code, message: message }); }
  };
  initWithInjectedJsObject(
    bridge,
    ${toLiteral(textToBase64(signText))},
    ${toLiteral(samlAssertion)}
  );
})();
true;`;

export const signTextHtmlTemplate = (signText: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta
      name="viewport"
      content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no"
    />
    <style>
      body { margin: 25px; font-family: sans-serif; white-space: pre-wrap; }
    </style>
  </head>
  <body>${escapeHtml(signText)}</body>
</html>`;
