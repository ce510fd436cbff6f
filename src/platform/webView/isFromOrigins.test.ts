import { isFromOrigins, isFromSource } from './isFromOrigins';

const web = ['http://*', 'https://*'];

test.each([
  ['https://bank.example/form?a=1', web, true],
  ['about:blank', web, true],
  ['javascript:alert(1)//https://bank.example', web, false],
  ['data:text/html,https://bank.example', web, false],
  ['file:///etc/passwd', web, false],
  ['blob:https://bank.example/1', web, false],
  ['blob:https://bank.example/1', [...web, 'blob:*'], true],
  ['https://bank.example.evil.example', ['https://bank.example'], false],
  ['https://bank.example@evil.example/', ['https://bank.example'], false],
  ['https://bank.example:8443/form', ['https://bank.example'], true],
  ['https://login.bank.example/', ['https://*.bank.example'], true],
  ['https://bankxexample', ['https://bank.example'], false],
  ['', ['*'], true],
])('%s among %j: %s', (url, origins, expected) => {
  expect(isFromOrigins(url, origins)).toBe(expected);
});

const page = { uri: 'https://Bank.example/sign?a=1' };

test.each([
  ['https://bank.example/done', page, true],
  ['https://bank.example.evil.example/', page, false],
  ['http://bank.example/', page, false],
  ['about:blank', { html: '<p>' }, true],
  ['https://evil.example/', { html: '<p>' }, false],
])('a message from %s to a view of %j counts: %s', (sender, source, expected) => {
  expect(isFromSource(sender, source)).toBe(expected);
});
