import { authBrowser } from '~/platform/authBrowser/authBrowser';
import type { AuthBrowserResult } from '~/platform/authBrowser/types';
import { readLoginRedirect } from './readLoginRedirect';
import { runInAppBrowserLogin } from './runInAppBrowserLogin';

jest.mock('~/base/config/buildEnvironment', () => ({
  __esModule: true,
  ...jest.requireActual('~/base/config/buildEnvironment'),
  default: { URL_SCHEME: 'bank' },
}));

test.each([
  ['https://login.invalid/?code=1', undefined],
  ['https://pkce.invalid/?code=1', undefined],
  ['https://pkce/?state=x', undefined],
  ['https://pkce/?code=a%2Fb&error=CanceledLogin', { code: 'a/b' }],
  ['https://pkce/?code=&error=CanceledLogin', { error: { type: 'CanceledLogin' } }],
  [
    'https://pkce/?error=locked&error_description=Try+later%2520on',
    { error: { type: 'locked', description: 'Try later%20on' } },
  ],
])('%s ends a login in the app with %j', (url, end) => {
  expect(readLoginRedirect(url)).toEqual(end);
});

const logIn = async (result: AuthBrowserResult) => {
  const onAuthCodeReceived = jest.fn();
  const openAuth = jest.spyOn(authBrowser, 'openAuth').mockResolvedValue(result);
  const failure = await runInAppBrowserLogin({
    clientId: '$&',
    accessProviderUrl:
      'https://login.invalid/?c=[CODE_CHALLENGE]&id=[CLIENT_ID]&redirect_uri=[REDIRECT_URI]',
    onAuthCodeReceived,
  }).catch((error) => error.message);
  return { failure, codes: onAuthCodeReceived.mock.calls, opened: openAuth.mock.calls.at(-1) };
};

const returnTo = (query: string) => ({ type: 'success' as const, url: `bank://?${query}` });

test.each<[AuthBrowserResult, string | undefined]>([
  [{ type: 'cancel' }, undefined],
  [{ type: 'dismiss' }, undefined],
  [returnTo('error=CanceledLogin'), undefined],
  [returnTo('code=1&error=locked'), 'locked'],
  [returnTo('error=locked&error_description=50%2525%20off'), '50% off'],
  [returnTo('error=locked&error_description=100%25'), '100%'],
  [returnTo('state=x'), 'Expected auth code to be defined'],
])('a login in the browser that ends with %j says %s', async (result, message) => {
  expect(await logIn(result)).toMatchObject({ failure: message, codes: [] });
});

test('the code comes with the bundle whose challenge the provider got', async () => {
  const { codes, opened } = await logIn(returnTo('code=42'));
  const [[code, pkceBundle]] = codes;
  expect(code).toBe('42');
  expect(opened?.slice(0, 2)).toEqual([
    `https://login.invalid/?c=${pkceBundle.codeChallenge}&id=$&&redirect_uri=bank%3A%2F%2F`,
    'bank://',
  ]);
});
