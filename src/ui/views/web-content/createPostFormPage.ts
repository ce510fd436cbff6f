import { escapeHtml } from '~/platform/webView/escapeHtml';

type Field = { key: string; value: string };

/** A page that posts these fields to the address as soon as it is shown. */
export const createPostFormPage = (address: string, fields: readonly Field[] = []) => {
  const inputs = fields.map(({ key, value }) => {
    const name = escapeHtml(key);
    return `<input type="hidden" id="${name}" name="${name}" value="${escapeHtml(value)}" />`;
  });
  return `<!doctype html>
<html>
  <body onload="document.forms[0].submit()">
    <form name="PostForm" method="POST" target="_self" action="${escapeHtml(address)}">${inputs.join('')}</form>
  </body>
</html>`;
};
