import { authBrowser } from '~/platform/authBrowser/authBrowser';
import type { AuthBrowserResult } from '~/platform/authBrowser/types';
import { signInBrowser } from './signInBrowser';
import type { SigningError } from './signingErrors';

const returned = (query: string): AuthBrowserResult => ({
  type: 'success',
  url: `bank://${query}`,
});

test.each<[AuthBrowserResult, boolean | string]>([
  [returned(''), true],
  [returned('?result=ok'), true],
  [{ type: 'cancel' }, false],
  [{ type: 'dismiss' }, false],
  [returned('?result=error&errordescription=For%2520sent&errorcode=E1'), 'E1 For sent'],
  [returned('?result=error&errordescription=100%25%20brugt'), 'Signing failed 100% brugt'],
  [returned('?result=error&errordescription=&errorcode=E1'), 'E1'],
  [returned('?result=error'), 'Signing failed'],
])('%j ends the signing with %j', async (result, outcome) => {
  jest.spyOn(authBrowser, 'openAuth').mockResolvedValue(result);
  const close = jest.spyOn(authBrowser, 'close').mockClear();
  const answer = signInBrowser('https://sign.invalid/').catch((error: SigningError) =>
    [error.message, error.errorMessage].filter(Boolean).join(' '),
  );
  await expect(answer).resolves.toBe(outcome);
  expect(close).toHaveBeenCalledTimes(1);
});
