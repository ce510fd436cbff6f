import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ApiProvider } from '~/api/provider/ApiContext';
import { queryClient } from '~/api/provider/queryClient';
import type { Signable } from '~/api/types/signing';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { SceneType } from '~/content/dataContext/SceneType';
import { RejectedSigningOperationError } from './signingErrors';
import { useSignable } from './useSignable';
import { useSignableChange } from './useSignableChange';

type OpenedScene = {
  sceneType: string;
  payload: { resolve: (status?: string) => void; reject: (error: unknown) => void };
};

const start = <Receipt,>(useSigning: () => (signable: Signable) => Promise<Receipt>) => {
  const { store, actions } = createTestStore();
  const { vyxApi, nextCall } = createFakeVyxApi();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ApiProvider value={vyxApi}>{children}</ApiProvider>
    </Provider>
  );
  const { result } = renderHook(() => useSigning(), { wrapper });
  const getOpenedScenes = () =>
    actions.flatMap((action) => ('config' in action ? [action.config as OpenedScene] : []));
  const waitForScene = async (count: number) => {
    while (getOpenedScenes().length < count) await settle();
    return getOpenedScenes()[count - 1] as OpenedScene;
  };
  return { sign: result.current, nextCall, getOpenedScenes, waitForScene };
};

const operation = { uri: '/operations/1', permissions: ['Approve'], status: 'WAITING_FOR_OTP' };
const bundle = {
  requestId: '7',
  requestIdType: 'bundleId',
  isCompleted: false,
  requiredAuthorizations: ['Otp', 'Sign'],
};

test('a change is signed after its one-time code, and gives the receipt', async () => {
  const { sign, nextCall, waitForScene } = start(useSignable);
  const outcome = sign(operation);
  nextCall().succeed(bundle);
  const codeScene = await waitForScene(1);
  expect(codeScene.sceneType).toBe(SceneType.PAYMENT_OTP_VERIFICATION);
  codeScene.payload.resolve('WAITING_FOR_SIGNING');
  const signingScene = await waitForScene(2);
  expect(signingScene.sceneType).toBe(SceneType.SIGNING);
  signingScene.payload.resolve();
  await settle();
  await settle();
  const items = [{ isSuccess: true, type: 'giro', executionResult: {} }];
  nextCall().succeed({ items });
  await expect(outcome).resolves.toEqual({ succeeded: items, rejected: [] });
});

test('the screen that was left ends the signing, and what is cached counts as old', async () => {
  const { sign, nextCall, waitForScene } = start(useSignable);
  queryClient.setQueryData(['accounts'], []);
  const outcome = sign(operation);
  nextCall().succeed({ ...bundle, requiredAuthorizations: ['Sign'] });
  const left = new Error('NAVIGATE_BACK_ERROR');
  (await waitForScene(1)).payload.reject(left);
  await expect(outcome).rejects.toBe(left);
  expect(queryClient.getQueryState(['accounts'])?.isInvalidated).toBe(true);
});

test.each<[string, Signable]>([
  ['nothing to approve', [{ permissions: ['Delete'], status: 'CREATED', uri: '/1' }]],
  ['an older answer that is done', { bundleId: '7', bundleStatus: 'COMPLETED' }],
])('%s needs no signature', async (_name, signable) => {
  const { sign, getOpenedScenes } = start(useSignable);
  await expect(sign(signable)).resolves.toMatchObject({ isCompleted: true });
  expect(getOpenedScenes()).toEqual([]);
});

test('an older answer that tells of a refusal is a failure', async () => {
  await expect(
    start(useSignable).sign({ bundleId: '7', paymentStatus: 'REJECTED' }),
  ).rejects.toBeInstanceOf(RejectedSigningOperationError);
});

test.each([
  ['one refused operation', ['Too late'], 'giro signing operation failed with: Too late '],
  ['no operation at all', [], 'outbox-bundle signing operation failed with:  '],
])('a receipt with %s is a failure', async (_name, errors, message) => {
  const { sign, nextCall, waitForScene } = start(useSignable);
  const outcome = sign(operation);
  nextCall().succeed({ ...bundle, requiredAuthorizations: ['Sign'] });
  (await waitForScene(1)).payload.resolve();
  await settle();
  await settle();
  nextCall().succeed({
    items: errors.map((error) => ({ isSuccess: false, type: 'giro', executionResult: { error } })),
  });
  await expect(outcome).rejects.toThrow(message);
});

test('a change whose operations are all refused has failed; that of a part has not', async () => {
  const signChange = async (outcomes: boolean[]) => {
    const { sign, nextCall, waitForScene } = start(useSignableChange);
    const outcome = sign(operation);
    nextCall().succeed({ ...bundle, requiredAuthorizations: ['Sign'] });
    (await waitForScene(1)).payload.resolve();
    await settle();
    await settle();
    const items = outcomes.map((isSuccess) => ({ isSuccess, type: 'giro', executionResult: {} }));
    nextCall().succeed({ items });
    return outcome;
  };
  await expect(signChange([false, false])).rejects.toBeInstanceOf(RejectedSigningOperationError);
  await expect(signChange([false, true])).resolves.toBeUndefined();
});
