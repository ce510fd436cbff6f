import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { templatePathToRegex } from '~/api/client/urls';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { SignableBundle } from '~/api/types/signing';
import { showAuthArea } from '~/app/testing/showAuthArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { useSignable } from './shared/useSignable';

const bundle: SignableBundle = {
  requestId: '7',
  requestIdType: 'bundleId',
  version: 'v1',
  isCompleted: false,
  requiredAuthorizations: [],
};

const open = async (
  scene: 'signingScene' | 'paymentOtpVerificationScene',
  version: SignableBundle['version'] = 'v1',
) => {
  const app = await showAuthArea();
  const payload = {
    bundle,
    signableBundle: { ...bundle, version },
    resolve: jest.fn(),
    reject: jest.fn(),
  };
  await app.send(AppNavigationActions.navigateRequest(MutedSceneProcedures[scene](payload)));
  return { ...app, ...payload };
};

const getShownScene = () => navigationRef.getCurrentRoute()?.name;
const left = new Error('NAVIGATE_BACK_ERROR');

const startSigning = (store: Store, paymentStatus: string) => {
  const { result } = renderHook(() => useSignable(), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <VyxApiProvider>{children}</VyxApiProvider>
      </Provider>
    ),
  });
  return result.current({ bundleId: '7', paymentStatus });
};

// Comes first: the other tests load the screens.
test.each([
  ['WAITING_FOR_SIGNING', SceneType.SIGNING],
  ['WAITING_FOR_OTP', SceneType.PAYMENT_OTP_VERIFICATION],
])(
  'a payment %s ends unsigned when the screen is left before it has loaded',
  async (status, scene) => {
    const { store } = await showAuthArea();
    store.subscribe(() => {
      if (getShownScene() === scene) {
        navigationRef.goBack();
      }
    });
    await expect(startSigning(store, status)).rejects.toEqual(left);
  },
);

test.each([
  ['had signed', 'COMPLETED', { succeeded: [{ status: 'COMPLETED' }] }],
  ['had not signed', 'WAITING_FOR_SIGNING', { message: left.message }],
])('the bank tells that a customer who closes the page %s', async (_, status, outcome) => {
  const { store, adapter } = await showAuthArea();
  adapter
    .onGet(templatePathToRegex(tarnTestEndpoints.GET_SIGNING_BUNDLE_STATUS))
    .reply(200, { authorizationStatus: status })
    .onGet(tarnTestEndpoints.GET_OUTBOX_BUNDLE_RECEIPT)
    .reply(200, { outboxItems: [{ status, reason: '' }] });
  const signing = startSigning(store, 'WAITING_FOR_SIGNING').catch((error: Error) => error);
  await screen.findByTitle('Web page');
  await act(async () => navigationRef.goBack());
  expect(await signing).toMatchObject(outcome);
});

test('a signing ends once, when the page reaches its end', async () => {
  const { resolve, reject } = await open('signingScene');
  const page = (await screen.findByTitle<HTMLIFrameElement>('Web page')).contentWindow;
  const data = { webView: 'move', data: 'https://pkce/' };
  await act(async () => {
    window.dispatchEvent(new MessageEvent('message', { source: page, data }));
    window.dispatchEvent(new MessageEvent('message', { source: page, data }));
  });
  expect(resolve).toHaveBeenCalledTimes(1);
  expect(reject).not.toHaveBeenCalled();
  expect(getShownScene()).toBe(SceneType.LOGIN);
});

test.each([
  ['VyxApiError', 404],
  ['AssertionError', 200],
])('without a page to sign on, the caller hears why: %s', async (name, status) => {
  const { reject, adapter, send } = await open('paymentOtpVerificationScene');
  adapter.onPost(tarnTestEndpoints.INIT_SIGN).reply(status, {});
  const payload = { bundle, resolve: jest.fn(), reject };
  await send(AppNavigationActions.navigateRequest(MutedSceneProcedures.signingScene(payload)));
  await waitFor(() => expect(getShownScene()).toBe(SceneType.PAYMENT_OTP_VERIFICATION));
  expect(reject).toHaveBeenLastCalledWith(expect.objectContaining({ name }));
});

test.each(['signingScene', 'paymentOtpVerificationScene'] as const)(
  'the caller of the %s hears that the customer went back with the phone',
  async (scene) => {
    const { resolve, reject } = await open(scene);
    await act(async () => navigationRef.goBack());
    expect(reject).toHaveBeenCalledWith(left);
    expect(resolve).not.toHaveBeenCalled();
    expect(getShownScene()).toBe(SceneType.LOGIN);
  },
);

const enterCode = async (code: string) => {
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: code } });
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Ok' })));
};

test('a right code tells the caller what comes next', async () => {
  const { resolve } = await open('paymentOtpVerificationScene');
  await enterCode('123456');
  await waitFor(() => expect(resolve).toHaveBeenCalledWith('WAITING_FOR_SIGNING'));
});

test('a refused code can be corrected', async () => {
  const { resolve, reject, adapter } = await open('paymentOtpVerificationScene', 'v2');
  adapter.resetHandlers();
  await enterCode('123456');
  const message = 'Forkert kode, prøv igen';
  await screen.findByText(message);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '12345' } });
  await waitFor(() => expect(screen.queryByText(message)).toBeNull());
  expect([resolve, reject].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

test.each([
  ['v1', tarnTestEndpoints.VERIFY_OTP, 400],
  ['v2', tarnTestEndpoints.VERIFY_OTP_V2, 429],
] as const)(
  'a code that the bank has not looked at can be entered again (%s)',
  async (version, path, status) => {
    const { resolve, reject, adapter, actions } = await open(
      'paymentOtpVerificationScene',
      version,
    );
    adapter.resetHandlers();
    adapter.onPost(path).replyOnce(status).onPost(path).reply(200, {});
    await enterCode('123456');
    await waitFor(() =>
      expect(actions.map(({ type }) => type)).toContain(ErrorHandlerActions.THROW_ERROR),
    );
    await enterCode('123456');
    await waitFor(() => expect(resolve).toHaveBeenCalled());
    expect(reject).not.toHaveBeenCalled();
  },
);

test('a right code is not called wrong when the bank does not tell what comes next', async () => {
  const { resolve, adapter } = await open('paymentOtpVerificationScene', 'v2');
  adapter.resetHandlers();
  adapter.onPost(tarnTestEndpoints.VERIFY_OTP_V2).reply(200);
  await enterCode('123456');
  await waitFor(() => expect(resolve).toHaveBeenCalledWith(''));
});

test('the screen stays while its code is checked', async () => {
  let answer = (_: [number, object]) => {};
  const { resolve, reject, adapter } = await open('paymentOtpVerificationScene');
  adapter.resetHandlers();
  adapter.onPost(tarnTestEndpoints.VERIFY_OTP).reply(() => new Promise((give) => (answer = give)));
  await enterCode('123456');
  await act(async () => navigationRef.goBack());
  expect(getShownScene()).toBe(SceneType.PAYMENT_OTP_VERIFICATION);
  await act(async () => answer([200, { isOtpValid: true, paymentStatus: 'COMPLETED' }]));
  await waitFor(() => expect(resolve).toHaveBeenCalledWith('COMPLETED'));
  expect(reject).not.toHaveBeenCalled();
});

test('that no more codes are sent concerns only the screen that asks for them', async () => {
  let refuse = () => {};
  const { adapter, actions } = await open('paymentOtpVerificationScene');
  adapter.resetHandlers();
  adapter
    .onPost(tarnTestEndpoints.GENERATE_NEXT_OTP_MESSAGE)
    .reply(() => new Promise((give) => (refuse = () => give([400]))));
  fireEvent.click(await screen.findByRole('button', { name: 'Send igen' }));
  await act(async () => navigationRef.goBack());
  await act(async () => refuse());
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(actions.map(({ type }) => type)).not.toContain(ErrorHandlerActions.THROW_ERROR);
});

test.each([
  ['refuses another code', 409, 'For mange nye koder'],
  ['refuses another code without a word', 500, 'For mange nye koder'],
  ['is silent', 504, undefined],
])(
  'when the bank %s, the customer hears of too many codes, or of the outage',
  async (_, status, title) => {
    const { adapter, actions } = await open('paymentOtpVerificationScene');
    adapter.resetHandlers();
    adapter.onPost(tarnTestEndpoints.GENERATE_NEXT_OTP_MESSAGE).reply(status);
    await act(async () =>
      fireEvent.click(await screen.findByRole('button', { name: 'Send igen' })),
    );
    const isTold = ({ type }: { type: string }) => type === ErrorHandlerActions.THROW_ERROR;
    await waitFor(() => expect(actions.some(isTold)).toBe(true));
    expect(actions.find(isTold)).toHaveProperty('errorConfig.modalTitle', title);
  },
);

test('a code that may have been taken ends the signing, and closes the screen', async () => {
  const { reject, adapter } = await open('paymentOtpVerificationScene');
  adapter.resetHandlers();
  adapter.onPost(tarnTestEndpoints.VERIFY_OTP).networkError();
  await enterCode('123456');
  await waitFor(() => expect(getShownScene()).toBe(SceneType.LOGIN));
  expect(reject.mock.calls[0]).toEqual([expect.objectContaining({ name: 'VyxApiError' })]);
});
