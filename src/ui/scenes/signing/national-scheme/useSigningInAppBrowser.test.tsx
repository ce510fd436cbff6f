import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import type { AuthBrowserResult } from '~/platform/authBrowser/types';
import type { SigningError } from '../shared/signingErrors';
import { useSigningInAppBrowser } from './useSigningInAppBrowser';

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
  [returned('?result=error&errordescription=100%25%20brugt'), '100% brugt'],
  [returned('?result=error&errordescription=&errorcode=E1'), 'E1'],
  [returned('?result=error'), ''],
])('%j ends the signing with %j', async (result, outcome) => {
  jest.spyOn(authBrowser, 'openAuth').mockResolvedValue(result);
  const close = jest.spyOn(authBrowser, 'close').mockClear();
  const { store } = createTestStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const sign = renderHook(() => useSigningInAppBrowser(), { wrapper }).result.current;
  const answer = sign('https://sign.invalid/').catch((error: SigningError) =>
    [error.message.split(': ')[1], error.errorMessage].filter(Boolean).join(' '),
  );
  await expect(answer).resolves.toBe(outcome);
  expect(close).toHaveBeenCalledTimes(1);
});
