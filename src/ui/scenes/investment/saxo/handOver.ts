import { assertIsDefined } from '~/base/errors/errors';
import { escapeHtml } from '~/platform/webView/escapeHtml';

/** A page that at once posts the customer's token to the platform's login. */
export const getHTML = (redirectUrl: string, accessToken: string) => `<!doctype html>
<html>
  <body onload="document.getElementById('form').submit()">
    <form id="form" method="post" action="${escapeHtml(redirectUrl)}">
      <input type="hidden" name="SAMLResponse" id="SAMLResponse" value="${escapeHtml(accessToken)}" />
    </form>
  </body>
</html>`;

type FileMessage = {
  readonly method?: string;
  readonly message?: { readonly data?: string; readonly fileName?: string };
};

/** The file that a page of the platform hands over; its other messages are not meant for the app. */
export const parseFileData = (text: string) => {
  const { method, message } = JSON.parse(text) as FileMessage;
  if (method !== 'saveFile') {
    return undefined;
  }
  const { data, fileName } = message ?? {};
  assertIsDefined(data, 'Expected data to be defined');
  assertIsDefined(fileName, 'Expected fileName to be defined');
  return { data, fileName };
};
