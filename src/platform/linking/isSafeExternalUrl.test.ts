import { isSafeExternalUrl } from './isSafeExternalUrl';

test.each([
  ['https://bank.example/terms?a=1#b', true],
  ['HTTP://bank.example', true],
  ['https:///etc/passwd', false],
  ['https:bank.example', false],
  ['/terms', false],
  ['', false],
  [undefined, false],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)', false],
  ['data:text/html,hello', false],
  ['file:///etc/passwd', false],
  ['blob:https://bank.example/1', false],
  ['bankid:///?autostarttoken=1', false],
])('%s may be opened: %s', (url, expected) => {
  expect(isSafeExternalUrl(url)).toBe(expected);
});

test('a scheme that the caller names passes, a script never does', () => {
  expect(isSafeExternalUrl('bankid:///?token=1', ['bankid'])).toBe(true);
  expect(isSafeExternalUrl('javascript:alert(1)', ['javascript'])).toBe(false);
});
