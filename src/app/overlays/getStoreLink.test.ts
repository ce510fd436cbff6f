import { getStoreLink } from './getStoreLink';

test.each([
  ['https://apps.example.com/id1', 'https://apps.example.com/id1'],
  ['itms-apps://apps.example.com/id1', 'itms-apps://apps.example.com/id1'],
  ['market://details?id=bank', 'market://details?id=bank'],
  ['javascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  [undefined, undefined],
])('%s', (link, expected) => {
  const links = { appStoreLink: link as string, playStoreLink: 'https://play.example.com' };
  expect(getStoreLink(links, false)).toBe(expected);
  expect(getStoreLink(links, true)).toBe('https://play.example.com');
});
