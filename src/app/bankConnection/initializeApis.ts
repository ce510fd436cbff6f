import axios from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { AuthApi } from '~/api/auth/AuthApi';
import { createBiometriManager } from '~/api/auth/createBiometriManager';
import { getAccessToken, getAccessTokens, storeAccessTokens } from '~/api/auth/tokenStore';
import { DEFAULT_REQUEST_TIMEOUT } from '~/api/client/DEFAULT_REQUEST_TIMEOUT';
import { getDefaultCacheAdapter, type ResponseStore } from '~/api/client/ResponseStore';
import { retryRequestInterceptor } from '~/api/client/retryRequestInterceptor';
import { setupApiAdapter } from '~/api/client/setupApiAdapter';
import { setupLogInterceptor } from '~/api/client/setupLogInterceptor';
import { setupOfflineCheck } from '~/api/client/setupOfflineCheck';
import { setupRequestTelemetry } from '~/api/client/setupRequestTelemetry';
import { VyxApi } from '~/api/client/VyxApi';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { RootState } from '~/app/store/rootReducer';
import { type ConsoleLogger, createLogger } from '~/base/createLogger';
import type { ApiConfig } from '~/content/dataContext/DataContext';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { localeSelector } from '~/content/locale/localeReducer';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { ExtensionType, type NetworkLayerConfig } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { createAccessTokenRenewer } from './createAccessTokenRenewer';
import { getDefaultHeaders } from './getDefaultHeaders';
import { getEnvironmentBasePaths } from './getEnvironmentBasePaths';

const logger = createLogger('apiSaga');

export type InitializedApis = {
  readonly vyxApi: VyxApi;
  readonly apiCache: ResponseStore;
  readonly authApi: AuthApi;
  /** Whether the bank shows accounts at other banks. */
  readonly enableTink: boolean;
};

const createHttpInstance = (
  baseUrl: string,
  apiCache: ResponseStore,
  httpLogger: ConsoleLogger,
) => {
  const httpInstance = axios.create({
    timeout: DEFAULT_REQUEST_TIMEOUT,
    // A phone would keep the answers on its disk, in clear, and could give them to the next customer.
    headers: { 'Cache-Control': 'no-store' },
  });
  setupLogInterceptor(httpInstance, httpLogger);
  retryRequestInterceptor({ httpInstance, logger: httpLogger });
  setupOfflineCheck(httpInstance);
  setupRequestTelemetry(httpInstance, baseUrl);
  setupApiAdapter(httpInstance, { getCacheAdapter: () => apiCache });
  return httpInstance;
};

/** A renewal that ends after a logout has deleted the tokens must not bring one back. */
const replaceAccessToken = async (accessToken: string) => {
  if ((await getAccessTokens()).accessToken) {
    await storeAccessTokens(accessToken);
  }
};

const selectPromptTexts = (state: RootState) => ({
  promptTitle: dataContextSelector.sceneRenderingByType<{ sceneTitle: string }>(
    state,
    SceneType.SIGNING,
  ).contextModel.sceneTitle,
  promptCancelText: dataContextSelector.sceneRenderingByType<{
    biometricAlertAndroidCancelText: string;
  }>(state, SceneType.ACTIVATE_BIOMETRIC).contextModel.biometricAlertAndroidCancelText,
});

/**
 * Nobody is logged in yet, so conditions about the customer can't be checked: then the routines are
 * there, and the screens, which check again, decide.
 */
function* isTinkPossible() {
  try {
    return yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.PSD2);
  } catch (error) {
    logger.warn('Unable to tell whether accounts at other banks are shown', error);
    return true;
  }
}

export function* initializeExtensionNetworkLayer(config: NetworkLayerConfig) {
  const extension = lookupExtension(ExtensionType.LifeCycle);
  if (extension?.onNetworkLayerInitialize) {
    logger.log('Mocking plugin API');
    yield* call(async () => extension.onNetworkLayerInitialize?.(config));
  }
}

/** Builds everything through which the app reaches the bank, and hands it to screens and routines. */
export function* initializeApis({ services, auth, signing, tink }: ApiConfig) {
  const { clientId } = yield* select(apiEnvironmentSelector.sitecoreInstance);
  const environment = yield* select(apiEnvironmentSelector.vyx);
  const defaultHeaders = getDefaultHeaders(yield* select(localeSelector.locale));

  const authApi = new AuthApi({ ...auth, defaultHeaders }, clientId);
  const renewAccessToken = createAccessTokenRenewer(authApi);
  const apiCache = getDefaultCacheAdapter();
  const baseUrl =
    (environment.ebankEnvironmentEnabled && environment.ebankBaseUrl) || services.baseUrl;

  const vyxApi = new VyxApi({
    httpInstance: createHttpInstance(baseUrl, apiCache, logger),
    baseUrl,
    accessProviderBaseUrl: auth.baseUrl,
    signingProviderBaseUrl: signing.baseUrl,
    subscriptionKey: services.subscriptionKey,
    language: yield* select(localeSelector.language),
    deviceId: (yield* select(appStatusSelector.deviceId)) ?? '',
    additionalDefaultHeaders: defaultHeaders,
    getAccessToken,
    renewAccessToken,
    storeAccessToken: replaceAccessToken,
    tinkTestMode: tink?.testMode ?? false,
    ...getEnvironmentBasePaths(environment),
  });
  const biometricManager = createBiometriManager(vyxApi, yield* select(selectPromptTexts));

  VyxApiProvider.api = vyxApi;
  VyxApiProvider.authApi = authApi;
  VyxApiProvider.biometricManager = biometricManager;
  VyxApiProvider.accessTokenRenewer = renewAccessToken;
  yield* put(AppStatusActions.vyxApiInit(vyxApi, authApi));

  yield* call(initializeExtensionNetworkLayer, {
    getAccessToken,
    renewAccessToken,
    storeAccessToken: replaceAccessToken,
    mockingEnabled: environment.mock,
  });
  const enableTink = yield* call(isTinkPossible);
  logger.log('API clients are ready');
  const apis: InitializedApis = { vyxApi, apiCache, enableTink, authApi };
  return apis;
}
