import { leadsSomewhere, parseInAppLink } from './parseInAppLink';

test.each([
  ['bank://home', 'home', ''],
  ['bank://any/financial-overview', 'financial-overview', '/financial-overview'],
  ['https://bank.example/plugin/page?x=1#y', 'plugin', '/plugin/page'],
  ['bank:///plugin/page', 'plugin', '/plugin/page'],
  ['bank://home/details', 'details', '/details'],
  ['bank://home/', '', '/'],
  ['https://bank.example', '', '/'],
  ['bank://', undefined, ''],
  ['bank://?code=abc', undefined, ''],
])('%s leads to the root %p', (link, root, path) => {
  expect(parseInAppLink(link)).toEqual({ root, path });
});

test('a text that is no link leads nowhere', () => {
  expect(parseInAppLink('financial-overview')).toBeUndefined();
});

test.each([
  ['bank://menu', true],
  ['bank://?code=abc', false],
  ['https://bank.example/mobile/login/approved?code=abc', false],
  ['https://bank.example/mobile/signing/approved', false],
])('%s is kept for after the login: %p', (link, isKept) => {
  expect(leadsSomewhere(parseInAppLink(link))).toBe(isKept);
});
