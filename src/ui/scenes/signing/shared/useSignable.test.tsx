import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { ApiProvider } from '~/api/provider/ApiContext';
import { queryClient } from '~/api/provider/queryClient';
import type { Signable } from '~/api/types/signing';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { SceneType } from '~/content/dataContext/SceneType';
import { UnconfirmedSigningError } from './signingErrors';
import { useSignable, useSignableWithReceipt } from './useSignable';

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
    while (getOpenedScenes().length < count) {
      await settle();
    }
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
  const { sign, nextCall, waitForScene } = start(useSignableWithReceipt);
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

test('an older file that waits for its first signature is signed', async () => {
  const { sign, waitForScene } = start(useSignable);
  const left = new Error('NAVIGATE_BACK_ERROR');
  const outcome = sign({ bundleId: '7', bundleStatus: 'WAITING_FOR_1ST_SIGNING' });
  const { sceneType, payload } = await waitForScene(1);
  expect(sceneType).toBe(SceneType.SIGNING);
  payload.reject(left);
  await expect(outcome).rejects.toBe(left);
});

test('an older payment that waits for both is asked for both', async () => {
  const { sign, waitForScene } = start(useSignable);
  const left = new Error('NAVIGATE_BACK_ERROR');
  const outcome = sign({ bundleId: '7', paymentStatus: 'WAITING_FOR_OTP_AND_SIGNING' });
  const { sceneType, payload } = await waitForScene(1);
  expect(sceneType).toBe(SceneType.PAYMENT_OTP_VERIFICATION);
  payload.reject(left);
  await expect(outcome).rejects.toBe(left);
});

test.each([
  ['refused', { isSuccess: false }, { name: 'RejectedSigningOperationError' }],
  ['carried out', { isSuccess: true }, { rejected: [] }],
])('a change that needs only a one-time code may still be %s', async (_, result, expected) => {
  const { sign, nextCall, waitForScene } = start(useSignable);
  const outcome = sign(operation).catch((error: Error) => error);
  nextCall().succeed({ ...bundle, requiredAuthorizations: ['Otp'] });
  (await waitForScene(1)).payload.resolve('COMPLETED');
  await settle();
  await settle();
  nextCall().succeed({ items: [{ type: 'giro', executionResult: {}, ...result }] });
  expect(await outcome).toMatchObject(expected);
});

test('a change that needed only a one-time code is done, also when its receipt can’t be read', async () => {
  const { sign, nextCall, waitForScene } = start(useSignableWithReceipt);
  const outcome = sign(operation);
  nextCall().succeed({ ...bundle, requiredAuthorizations: ['Otp'] });
  (await waitForScene(1)).payload.resolve('COMPLETED');
  await settle();
  await settle();
  nextCall().fail(new VyxApiError('Not found', 'UNKNOWN', undefined));
  await expect(outcome).resolves.toMatchObject({ isCompleted: true, status: 'COMPLETED' });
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
  ['no list of operations', { outboxCombinedKey: '7' }],
  ['an operation without a status', { permissions: ['Approve'] } as never],
])('%s needs no signature', async (_name, signable) => {
  const { sign, getOpenedScenes } = start(useSignableWithReceipt);
  await expect(sign(signable)).resolves.toMatchObject({ isCompleted: true });
  expect(getOpenedScenes()).toEqual([]);
});

test('of several operations, one that waits for somebody else speaks for all', async () => {
  const answer = ['COMPLETED', 'WAITING_FOR_2ND_SIGNING'].map((status) => ({
    uri: '/1',
    permissions: ['Delete'],
    status,
  }));
  await expect(start(useSignableWithReceipt).sign(answer)).resolves.toMatchObject({
    status: 'WAITING_FOR_2ND_SIGNING',
  });
});

test('the bank is asked about an operation that it gives no permissions for', async () => {
  const { sign, nextCall, waitForScene } = start(useSignable);
  const outcome = sign({ ...operation, permissions: undefined });
  nextCall().succeed({ ...bundle, requiredAuthorizations: ['Sign'] });
  const left = new Error('NAVIGATE_BACK_ERROR');
  (await waitForScene(1)).payload.reject(left);
  await expect(outcome).rejects.toBe(left);
});

test('a change whose bundle needs no signature is done, though the change itself waited for one', async () => {
  const { sign, nextCall, getOpenedScenes } = start(useSignable);
  const outcome = sign({ ...operation, status: 'WAITING_FOR_SIGNING' });
  nextCall().succeed({ ...bundle, isCompleted: true, requiredAuthorizations: [] });
  await expect(outcome).resolves.toBeUndefined();
  expect(getOpenedScenes()).toEqual([]);
});

test.each([
  { bundleId: '7', paymentStatus: 'REJECTED' },
  { bundleId: '7', paymentStatus: 'EXPIRED' },
])('an older answer that tells of a refusal is a failure: %j', async (answer) => {
  await expect(start(useSignable).sign(answer)).rejects.toMatchObject(refused);
});

test.each([
  { bundleId: '7' },
  { paymentStatus: 'UNKNOWN' },
  [{ uri: '', status: 'NO_ANSWER_EXT' }],
  { code: 'EB0' },
  // Sent again, the first could be done twice.
  [
    { uri: '/1', permissions: ['Delete'], status: 'COMPLETED' },
    { uri: '/2', permissions: ['Delete'], status: 'REJECTED' },
  ],
])('an answer that tells nothing counts neither as done nor as refused: %j', async (answer) => {
  await expect(start(useSignable).sign(answer as Signable)).rejects.toBeInstanceOf(
    UnconfirmedSigningError,
  );
});

/** A page has led back to the app, and the bank answers what became of the bundle. */
const returnFromSigning = async <Receipt,>(
  useSigning: () => (signable: Signable) => Promise<Receipt>,
  signable: Signable,
  receipts: object[],
) => {
  const { sign, nextCall, waitForScene } = start(useSigning);
  const outcome = sign(signable).catch((error: Error) => error);
  if (signable === operation) {
    nextCall().succeed({ ...bundle, requiredAuthorizations: ['Sign'] });
  }
  (await waitForScene(1)).payload.resolve();
  for (const receipt of receipts) {
    await settle();
    await settle();
    nextCall().succeed(receipt);
  }
  return outcome;
};

const refused = { name: 'RejectedSigningOperationError' };
const notSigned = { name: 'SigningError' };
const unconfirmed = new UnconfirmedSigningError();
const signed = { rejected: [] };

const operations = (...errors: (string | undefined)[]) => ({
  items: errors.map((error) => ({ isSuccess: !error, type: 'giro', executionResult: { error } })),
});
/** Reaches telemetry, and so holds nothing that the bank has written. */
const failed = 'giro signing operation failed with:  ';
const [done, tooLate] = operations(undefined, 'Too late').items;
const inDoubt = {
  isSuccess: false,
  type: 'giro',
  executionResult: { status: 'NO_ANSWER_EXT' },
};

test.each([
  ['all', operations(undefined, undefined), signed, { succeeded: [done, done], rejected: [] }],
  [
    'a part',
    operations(undefined, 'Too late'),
    refused,
    { succeeded: [done], rejected: [tooLate] },
  ],
  ['nothing of two', operations('Too late', 'Too late'), refused, { rejected: [tooLate, tooLate] }],
  ['nothing', operations('Too late'), refused, { message: failed, errorMessage: 'Too late' }],
  [
    'nothing, without a word',
    { items: [{ isSuccess: false, type: 'giro' }] },
    refused,
    { message: failed },
  ],
  ['what it has heard nothing of', { items: [inDoubt] }, unconfirmed, unconfirmed],
  [
    'what was refused after no answer',
    { items: [{ ...tooLate, executionResult: { ...inDoubt.executionResult, error: 'Too late' } }] },
    refused,
    { errorMessage: 'Too late' },
  ],
  [
    'a part, and has heard nothing of another',
    { items: [done, tooLate, inDoubt] },
    unconfirmed,
    { succeeded: [done], rejected: [tooLate, inDoubt] },
  ],
  ['what it does not name', operations(), unconfirmed, unconfirmed],
  ['something, or nothing', { items: [{ type: 'giro' }] }, unconfirmed, unconfirmed],
])('the bank has carried out %s', async (_, answer, outcome, receipt) => {
  const change = await returnFromSigning(useSignable, operation, [answer]);
  expect(change).toEqual(expect.objectContaining(outcome));
  const shown = await returnFromSigning(useSignableWithReceipt, operation, [answer]);
  expect(shown).toMatchObject(receipt);
});

const payment = (status: string, reason?: string) => ({
  outboxItems: [{ status, reason }],
  paymentsFileItems: [],
});
const file = (status: string) => ({ outboxItems: [], paymentsFileItems: [{ status }] });

test.each<[string, object[], object]>([
  ['a payment that is done', [payment('COMPLETED')], signed],
  ['a payment without a complaint', [payment('COMPLETED', '')], signed],
  ['a payment that a second person signs', [payment('WAITING_FOR_2ND_SIGNING')], signed],
  ['a payment that still waits', [payment('WAITING_FOR_SIGNING')], notSigned],
  ['a refused payment', [payment('WAITING_FOR_SIGNING', 'Too late')], refused],
  ['a payment that was stopped', [payment('FORCED_STOP')], refused],
  ['a payment refused without a reason', [payment('REJECTED')], refused],
  ['a payment that may be done', [payment('NO_ANSWER_EXT')], unconfirmed],
  ['a payment without a word', [{ outboxItems: [{}] }], unconfirmed],
  ['a file that is done', [file('APPROVED')], signed],
  ['a file that still waits', [file('WAITING_FOR_1ST_SIGNING')], notSigned],
  ['a refused file', [file('TRIED')], refused],
  [
    'neither, but an agreement',
    [{ outboxItems: [], paymentsFileItems: [] }, operations(undefined)],
    signed,
  ],
  ['lists that are left out', [{ outboxItems: null }, operations(undefined)], signed],
])('an older bundle is signed only when the bank says so: %s', async (_, receipts, outcome) => {
  const older = { bundleId: '7', bundleStatus: 'WAITING_FOR_SIGNING' };
  const change = await returnFromSigning(useSignable, older, receipts);
  expect(change).toEqual(expect.objectContaining(outcome));
});
