import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AuthApi } from '~/api/auth/AuthApi';
import { TokenError } from '~/api/auth/TokenError';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { createAccessTokenRenewer } from '~/app/bankConnection/createAccessTokenRenewer';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import authSaga from '~/app/login/authSaga';
import { GlobalActivityContainer } from '~/app/overlays/GlobalActivityContainer';
import type { Routine } from '~/app/routines/Routine';
import { createTestStore } from '~/app/testing/createTestStore';
import { prepareDevice } from '~/app/testing/startTestApp';
import { TestPhone } from '~/app/testing/TestPhone';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import type { PinLoginFlowOptions } from '~/core/login/LoginOptions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LoginReducerActions } from '~/core/login/loginReducer';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { mockAuthApi } from '~/mocks/backend/authReplies';
import { createMockAdapter } from '~/mocks/backend/createMockAdapter';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { networkState } from '~/platform/networkState/networkState';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DialogView } from '~/ui/components/dialog/DialogView';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import { N5AuthNavigationContainer } from '~/ui/navigation5/auth/N5AuthNavigationContainer';

const { setTimeout: setRealTimeout } = globalThis;

/** Storage answers outside the clock that the test moves. */
const pass = async (time: number) => {
  for (let passed = 0; passed < time; passed += 50) {
    await act(async () => {
      await jest.advanceTimersByTimeAsync(50);
      await new Promise((resolve) => setRealTimeout(resolve, 0));
    });
  }
};

const startAt = async (
  scene: SceneConfig,
  choice: LoginStrategyChoice,
  routines: Routine[],
  device: Record<string, unknown> = {},
) => {
  await prepareDevice({
    [StorageKey.LOGIN_PIN_CODE]: '1234',
    [StorageKey.REFRESH_TOKEN]: 'refresh',
    [StorageKey.PKCE_BUNDLE]: { codeVerifier: 'verifier' },
    ...device,
  });
  jest.useFakeTimers();
  const { api } = createMockedVyxApi();
  const authApi = new AuthApi({ baseUrl: 'https://auth.invalid', defaultHeaders: {} }, 'client');
  const accessProvider = createMockAdapter(authApi.httpInstance);
  mockAuthApi(accessProvider);
  const accessTokenRenewer = createAccessTokenRenewer(authApi);
  Object.assign(VyxApiProvider, { api, authApi, accessTokenRenewer });
  const { store, actions } = createTestStore(globalActivitySaga, dialogSagas, ...routines);
  Dialog.setStore(store);
  for (const action of [
    SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK),
    LoginReducerActions.setLoginStrategyChoice(choice),
    AppStatusActions.vyxApiInit(api, authApi),
    AppStatusActions.changeArea(AppArea.AUTH, scene),
  ]) {
    store.dispatch(action);
  }
  render(
    <TestPhone>
      <Provider store={store}>
        <VyxApiProvider>
          <N5AuthNavigationContainer />
          <GlobalActivityContainer />
          <DialogView />
        </VyxApiProvider>
      </Provider>
    </TestPhone>,
  );
  await pass(1500);
  return {
    accessProvider,
    find: <Creator extends (...args: never[]) => { type: string }>(type: string) =>
      actions.filter((action) => action.type === type) as ReturnType<Creator>[],
  };
};

const enterPin = async (digits: string) => {
  for (const digit of digits) {
    fireEvent.click(screen.getByTestId(`numKeyboard${digit}`));
    await pass(50);
  }
  await pass(2500);
};

const isShown = (text: string) => !screen.getByText(text).closest('[aria-hidden="true"]');

afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

test('a PIN is stored once its repetition is the same', async () => {
  const { PIN } = LoginStrategyChoice;
  const app = await startAt(SceneProcedures.activatePinRepeatScene(), PIN, [authSaga]);
  await enterPin('5678');
  expect(document.getElementById('announcements')?.textContent).toBe('Gentag koden');
  await enterPin('5679');
  expect(isShown('Koder skal være ens')).toBe(true);
  expect(app.find(AuthSagaActions.SET_LOGIN_PIN_CODE_REQUEST)).toEqual([]);

  await enterPin('5670');
  expect(isShown('Koder skal være ens')).toBe(false);
  await enterPin('5670');
  expect(await getSecurely(StorageKey.LOGIN_PIN_CODE)).toBe('5670');
  expect(app.find(AuthSagaActions.SET_LOGIN_PIN_CODE_VIEW_COMPLETE)).toHaveLength(1);
});

const pinLogin = (options: Partial<PinLoginFlowOptions> = {}) =>
  SceneProcedures.pinLoginScene({
    autoLaunchBiometricPrompt: true,
    bypassBiometricApiLogon: true,
    navigateWithinCurrentArea: false,
    ...options,
  });

test('the third attempt can still open the app', async () => {
  const app = await startAt(pinLogin(), LoginStrategyChoice.PIN, [authSaga]);
  await enterPin('0000');
  expect(isShown('Forkert kode prøv igen')).toBe(true);
  await enterPin('0000');
  expect(isShown('Forkert kode, sidste forsøg')).toBe(true);
  await enterPin('1234');
  expect(app.find(AuthSagaActions.VALIDATE_LOGIN_PIN_VIEW_COMPLETE)).toHaveLength(1);
});

test('after three wrong PINs only the national login is left', async () => {
  const app = await startAt(pinLogin(), LoginStrategyChoice.PIN, [authSaga]);
  for (const pinCode of ['0000', '0001', '0002', '1234']) {
    await enterPin(pinCode);
  }
  fireEvent.click(screen.getByRole('button', { name: 'Ok' }));
  await pass(4000);
  expect(app.find(FlowSagaActions.LOGOUT_AND_REQUIRE_NATIONAL_SCHEME)).toEqual([
    FlowSagaActions.logoutAndRequireNationalScheme(false),
  ]);
  expect(app.find(AuthSagaActions.VALIDATE_LOGIN_PIN_VIEW_COMPLETE)).toEqual([]);
});

test('whoever ends the app after two wrong PINs has one attempt left', async () => {
  const device = { [StorageKey.FAILED_PIN_ATTEMPTS]: 2 };
  await startAt(pinLogin(), LoginStrategyChoice.PIN, [authSaga], device);
  expect(isShown('Forkert kode, sidste forsøg')).toBe(true);
  await enterPin('0000');
  expect(screen.getByRole('button', { name: 'Ok' })).toBeTruthy();
  const { LOGIN_PIN_CODE, LOGIN_STRATEGY_CHOICE, REFRESH_TOKEN } = StorageKey;
  const opensApp = [LOGIN_PIN_CODE, LOGIN_STRATEGY_CHOICE, REFRESH_TOKEN];
  expect(await Promise.all(opensApp.map((key) => getSecurely(key)))).toEqual([null, null, null]);
});

test('a right PIN whose login fails is no wrong one', async () => {
  const app = await startAt(pinLogin(), LoginStrategyChoice.PIN, [authSaga]);
  await enterPin('0000');
  await enterPin('0000');
  app.accessProvider.resetHandlers();
  await enterPin('1234');
  expect(screen.queryByRole('button', { name: 'Ok' })).toBeNull();
  expect(isShown('Forkert kode prøv igen')).toBe(false);
  expect(await getSecurely(StorageKey.LOGIN_PIN_CODE)).toBe('1234');
});

const errorAction = FlowSagaActions.logoutAndRequireNationalScheme(true);
const { BIOMETRICS } = LoginStrategyChoice;
type BiometricRequest = typeof AuthSagaActions.validateBiometricAuthenticationRequest;

test('a wrong PIN does not hold up a login by biometrics', async () => {
  const app = await startAt(pinLogin(), BIOMETRICS, []);
  await enterPin('0000');
  const [biometrics] = app.find<BiometricRequest>(
    AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST,
  );
  const [pin] = app.find<typeof AuthSagaActions.validateLoginPinCodeRequest>(
    AuthSagaActions.VALIDATE_LOGIN_PIN_CODE_REQUEST,
  );
  pin?.reject?.(new Error('Invalid pin code'));
  await pass(100);
  biometrics?.resolve?.();
  await pass(3000);
  const completions = AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE;
  expect(app.find(completions)).toHaveLength(1);
});

test.each([
  ['the PIN has opened the app', false],
  ['the screen is gone', true],
])('biometrics that fail when %s change nothing', async (_, isGone) => {
  const scene = pinLogin({ biometricAuthenticationErrorAction: errorAction });
  const app = await startAt(scene, BIOMETRICS, []);
  if (isGone) {
    cleanup();
  } else {
    await enterPin('1234');
    const [pin] = app.find<typeof AuthSagaActions.validateLoginPinCodeRequest>(
      AuthSagaActions.VALIDATE_LOGIN_PIN_CODE_REQUEST,
    );
    pin?.resolve?.();
    await pass(100);
  }
  const [biometrics] = app.find<BiometricRequest>(
    AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST,
  );
  biometrics?.reject?.(new Error('cancelled'));
  await pass(100);
  expect(app.find(errorAction.type)).toEqual([]);
});

const expired = new TokenError('expired', undefined);

test.each([
  { error: expired, isOnline: true, followUps: [FlowSagaActions.redirectToBiometricLogon()] },
  { error: expired, isOnline: false, followUps: [] },
  { error: new Error('cancelled'), isOnline: true, followUps: [errorAction] },
])(
  'where biometrics that fail lead to: $error.message, online: $isOnline',
  async ({ error, isOnline, followUps }) => {
    jest.spyOn(networkState, 'isConnected').mockResolvedValue(isOnline);
    const scene = pinLogin({ biometricAuthenticationErrorAction: errorAction });
    const app = await startAt(scene, BIOMETRICS, [errorHandlerSaga]);
    const [request] = app.find<BiometricRequest>(
      AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST,
    );
    request?.reject?.(error);
    await pass(100);
    const ways = [errorAction.type, FlowSagaActions.REDIRECT_TO_BIOMETRIC_LOGON];
    expect(ways.flatMap((type) => app.find(type))).toEqual(followUps);
  },
);
