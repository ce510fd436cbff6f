import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { getAccessTokens, storeAccessTokens } from '~/api/auth/tokenStore';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import { Locale } from '~/api/types/Locale';
import type { TinkCredential } from '~/api/types/tink';
import { settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { StorageKey } from '~/base/storage/StorageKey';
import {
  deleteSecurely,
  purgeSecureStorage,
  storeSecurely,
} from '~/base/storage/secureDeviceStorage';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  createTestDataContext,
  createTestScene,
} from '~/content/dataContext/testing/createTestDataContext';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { AppStatusActions, VYX_API_INIT } from '~/core/appStatus/AppStatusActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import {
  type SitecoreFeature,
  SitecoreFeatureFlagConditionalOperator,
  SitecoreFeatureFlagConditionKey,
  SitecoreFeatureFlagConditionType,
  SitecoreFeatureFlagStatus,
} from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { ApiActions } from './ApiActions';
import { getEnvironmentBasePaths } from './getEnvironmentBasePaths';
import { initializeApiSagas } from './initializeApiSagas';
import { initializeApis } from './initializeApis';

type Exchange = {
  readonly config: InternalAxiosRequestConfig;
  readonly respond: (status: number, data?: unknown) => void;
};

/** Both services of the bank, which answer when the test says so. */
const createServer = () => {
  const waiting: Exchange[] = [];
  axios.defaults.adapter = (config) =>
    new Promise((resolve, reject) => {
      const respond = (status: number, data?: unknown) => {
        const response = { status, data, config, headers: {}, statusText: '' } as AxiosResponse;
        if (status < 400) {
          resolve(response);
        } else {
          reject(new AxiosError('Refused', '', config, undefined, response));
        }
      };
      waiting.push({ config, respond });
    });
  return async (path: string) => {
    for (let turn = 0; turn < 100; turn += 1) {
      const index = waiting.findIndex(({ config }) => config.url?.includes(path));
      const [exchange] = index < 0 ? [] : waiting.splice(index, 1);
      if (exchange) {
        return exchange;
      }
      await settle();
    }
    throw new Error(`No call of ${path}`);
  };
};

const startApp = async (features: SitecoreFeature[] = []) => {
  const nextCall = createServer();
  const { store, run, actions } = createTestStore();
  const scenes = [
    createTestScene(SceneType.SIGNING, { sceneTitle: 'Sign' }),
    createTestScene(SceneType.ACTIVATE_BIOMETRIC, { biometricAlertAndroidCancelText: 'Cancel' }),
  ];
  const dataContext = createTestDataContext({ scenes, features });
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  store.dispatch(LocaleReducerActions.setLocale(Locale.DA_DK));
  store.dispatch(AppStatusActions.setDeviceId('device'));
  const apis = await run(() => initializeApis(dataContext.api)).toPromise();
  run(() => initializeApiSagas(apis));
  return { nextCall, store, actions, run, ...apis };
};

const login = async () => {
  await storeAccessTokens('old', 'refresh');
  await storeSecurely(StorageKey.PKCE_BUNDLE, { codeVerifier: 'verifier' });
};

afterEach(purgeSecureStorage);

it('hands the clients to screens and routines before it announces them', async () => {
  const { vyxApi, authApi, actions } = await startApp();
  expect(VyxApiProvider.assertApis()).toEqual({ api: vyxApi, authApi });
  expect(actions).toContainEqual({ type: VYX_API_INIT, api: vyxApi, auth: authApi });
});

it('renews an expired token once for all calls, and again the next time', async () => {
  await login();
  const { nextCall, vyxApi } = await startApp();
  const answers = Promise.all([vyxApi.getRoles(), vyxApi.getUserActivity()]);
  (await nextCall('roles')).respond(401);
  (await nextCall('activity')).respond(401);
  (await nextCall('/Token')).respond(200, { access_token: 'new' });
  for (const path of ['roles', 'activity']) {
    const { config, respond } = await nextCall(path);
    expect(config.headers.Authorization).toBe('Bearer new');
    respond(200, path);
  }
  expect(await answers).toEqual(['roles', 'activity']);
  expect(await getAccessTokens()).toEqual({ accessToken: 'new', refreshToken: 'refresh' });

  const failing = vyxApi.getUserInformation();
  (await nextCall('current')).respond(401);
  (await nextCall('/Token')).respond(400);
  await expect(failing).rejects.toMatchObject({ code: 'ACCESS_TOKEN_RENEWAL_FAILED' });

  const next = vyxApi.getUserInformation();
  (await nextCall('current')).respond(401);
  (await nextCall('/Token')).respond(200, { access_token: 'newest' });
  (await nextCall('current')).respond(200, 'user');
  expect(await next).toBe('user');
});

const loginOfAnother = async () => {
  await storeAccessTokens('another', 'another');
  await storeSecurely(StorageKey.PKCE_BUNDLE, { codeVerifier: 'another' });
};

it.each([
  ['brings none back', async () => {}, null],
  ["leaves the next customer's alone", loginOfAnother, 'another'],
])('a renewal that ends after the tokens were deleted %s', async (_case, follow, expected) => {
  await login();
  const { nextCall, vyxApi } = await startApp();
  const failing = vyxApi.getRoles();
  (await nextCall('roles')).respond(401);
  const renewal = await nextCall('/Token');
  await deleteSecurely([StorageKey.ACCESS_TOKEN, StorageKey.REFRESH_TOKEN, StorageKey.PKCE_BUNDLE]);
  await follow();
  renewal.respond(200, { access_token: 'late', refresh_token: 'late' });
  await expect(failing).rejects.toMatchObject({ code: 'ACCESS_TOKEN_RENEWAL_FAILED' });
  expect(await getAccessTokens()).toEqual({ accessToken: expected, refreshToken: expected });
});

it('forgets what the back end answered', async () => {
  await login();
  const { nextCall, vyxApi, store } = await startApp();
  const first = vyxApi.listCurrencies();
  const { config, respond } = await nextCall('currency');
  // What a phone keeps by itself outlives the app's cache.
  expect(config.headers.get('Cache-Control')).toBe('no-store');
  respond(200, ['first']);
  expect(await first).toEqual(['first']);
  expect(await vyxApi.listCurrencies()).toEqual(['first']);
  store.dispatch(ApiActions.clearCache());
  const second = vyxApi.listCurrencies();
  (await nextCall('currency')).respond(200, ['second']);
  expect(await second).toEqual(['second']);
});

it('an example customer gets in, if need be at the second attempt', async () => {
  const { nextCall, store, actions } = await startApp();
  store.dispatch(AuthSagaActions.fakeLoginRequest());
  (await nextCall('/SignTokenSample')).respond(400);
  await settle();
  const reported = actions.at(-1) as ReturnType<typeof ErrorHandlerActions.throwError>;
  expect(reported.type).toBe(ErrorHandlerActions.THROW_ERROR);
  expect(reported.errorConfig).toEqual({ retryAction: AuthSagaActions.fakeLoginRequest() });

  store.dispatch(AuthSagaActions.fakeLoginRequest());
  (await nextCall('/SignTokenSample')).respond(200, '"token"');
  await settle();
  expect(actions.at(-1)).toEqual(AuthSagaActions.loginSuccessRequest('token'));
});

describe('accounts at other banks', () => {
  const psd2 = { name: SitecoreFeatureFlagName.PSD2 };
  const conditions = [
    {
      key: SitecoreFeatureFlagConditionKey.ROLE,
      value: 'ROLE',
      conditionType: SitecoreFeatureFlagConditionType.ENABLED,
      operator: SitecoreFeatureFlagConditionalOperator.EQUAL,
    },
  ];

  it.each([
    ['off', [], false],
    ['on', [{ ...psd2, status: SitecoreFeatureFlagStatus.ENABLED }], true],
    [
      'left to the screens while the roles are unknown',
      [{ ...psd2, status: SitecoreFeatureFlagStatus.CONDITIONAL, conditions }],
      true,
    ],
  ])('are %s', async (_case, features, enableTink) => {
    expect((await startApp(features)).enableTink).toBe(enableTink);
  });

  it('can be disconnected also when the bank has switched them on since the start', async () => {
    await login();
    const { nextCall, store } = await startApp();
    const features = [{ ...psd2, status: SitecoreFeatureFlagStatus.ENABLED }];
    store.dispatch(SitecoreApiSagaActions.setFeatures(features));
    const payload = { id: 'connection', providerName: 'bank' } as TinkCredential;
    store.dispatch(TinkCredentialsSagaActions.deleteTinkCredential({ payload }));
    await nextCall('consents');
  });
});

it.each([
  [{}, undefined, undefined],
  [{ ebankEnvironmentEnabled: true }, '/api/tarn/ebanking/v2', '/api/verozi/ebanking/v1'],
  [
    { devEbankEnvironmentEnabled: true, ebankEnvironmentVersion: 'v3' },
    '/api/tarn-dev/ebanking/v3',
    '/api/verozi/ebanking-dev/v1',
  ],
])('a test environment has its own paths: %j', (settings, main, investments) => {
  const environment = { mock: false, loginStrategy: 'Default', signTokenPayload: {}, ...settings };
  const paths = getEnvironmentBasePaths(environment as never);
  expect(paths.ebankEnvironment).toBe(main);
  expect(paths.ebankVerOziEnvironment).toBe(investments);
});
