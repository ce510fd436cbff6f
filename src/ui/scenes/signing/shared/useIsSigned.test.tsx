import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ApiProvider } from '~/api/provider/ApiContext';
import type { SignableBundle } from '~/api/types/signing';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { UnconfirmedSigningError } from './signingErrors';
import { useIsSigned } from './useIsSigned';

const ask = (version: SignableBundle['version']) => {
  const { vyxApi, nextCall } = createFakeVyxApi();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApiProvider value={vyxApi}>{children}</ApiProvider>
  );
  const { result } = renderHook(() => useIsSigned(), { wrapper });
  const bundle = { requestId: '7', requestIdType: 'id', isCompleted: false, version };
  const answer = result
    .current({ ...bundle, requiredAuthorizations: ['Sign'] })
    .catch((error: unknown) => error);
  return { answer, nextCall };
};

const unknown = expect.any(UnconfirmedSigningError);

test.each([
  ['v1', 'COMPLETED', true],
  ['v2', 'COMPLETED', true],
  ['v2', 'WAITING_FOR_SIGNING', false],
  ['v2', undefined, unknown],
] as const)('of a bundle %s that is %s: %s', async (version, authorizationStatus, isSigned) => {
  const { answer, nextCall } = ask(version);
  nextCall().succeed({ authorizationStatus });
  expect(await answer).toEqual(isSigned);
});

test.each([
  [{ outboxItems: [{ status: 'REJECTED' }, { status: 'SIGNED' }] }, true],
  [{ paymentsFileItems: [{ status: 'APPROVED' }] }, true],
  [{ outboxItems: [{ status: 'WAITING_FOR_SIGNING' }] }, false],
  // It may be the second signature that this customer hasn't given.
  [{ outboxItems: [{ status: 'WAITING_FOR_2ND_SIGNING' }] }, false],
  [{}, false],
])('an older bundle without a status has its payments’: %j', async (receipt, isSigned) => {
  const { answer, nextCall } = ask('v1');
  nextCall().fail(new Error('Not found'));
  await settle();
  nextCall().succeed(receipt);
  expect(await answer).toBe(isSigned);
});

test('nobody waits long for a silent bank', async () => {
  jest.useFakeTimers();
  const { answer } = ask('v2');
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();
  expect(await answer).toEqual(unknown);
});
