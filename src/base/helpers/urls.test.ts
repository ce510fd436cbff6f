import { getParameterByName } from './urls';

test.each([
  ['https://a.invalid/?code=a%20b&state=1', 'a b'],
  ['https://a.invalid/?state=1&code=x+y', 'x y'],
  ['https://a.invalid/?code&state=1', ''],
  ['https://a.invalid/?code=', ''],
  ['https://a.invalid/?code=1&code=2', '1'],
  ['https://a.invalid/?scope=app?code=1', '1'],
  ['https://a.invalid/?error_code=1', null],
  ['https://a.invalid/#code=1', null],
  ['https://a.invalid/?code=50%', '50%'],
  [undefined, null],
])('the code in %s is %s', (url, code) => {
  expect(getParameterByName('code', url)).toBe(code);
});
