import { isFromOrigins } from './isFromOrigins';

const web = ['http://*', 'https://*'];

test.each([
  ['https://bank.example/form?a=1', web, true],
  ['about:blank', web, true],
  ['javascript:alert(1)//https://bank.example', web, false],
  ['data:text/html,https://bank.example', web, false],
  ['file:///etc/passwd', web, false],
  ['blob:https://bank.example/1', web, false],
  ['blob:https://bank.example/1', [...web, 'blob:*'], true],
  ['https://bank.example.evil.example', ['https://bank.example'], true],
  ['https://bankxexample', ['https://bank.example'], false],
  ['', ['*'], true],
])('%s among %j: %s', (url, origins, expected) => {
  expect(isFromOrigins(url, origins)).toBe(expected);
});
