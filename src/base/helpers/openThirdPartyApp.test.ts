import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { linking } from '~/platform/linking/linking';
import { openThirdPartyApp } from './openThirdPartyApp';

test.each([
  ['an app that is there', true, []],
  ['an app that is missing', false, ['https://partner.invalid/']],
])('%s', async (_, opens, pages) => {
  const openUrl = jest.spyOn(linking, 'openUrl').mockReset();
  openUrl.mockImplementation(() => (opens ? Promise.resolve() : Promise.reject(new Error())));
  const open = jest.spyOn(authBrowser, 'open').mockReset().mockResolvedValue();
  await openThirdPartyApp({ redirectLink: 'partner://', fallbackUrl: 'https://partner.invalid/' });
  expect(openUrl.mock.calls).toEqual([['partner://']]);
  expect(open.mock.calls.flat()).toEqual(pages);
});
