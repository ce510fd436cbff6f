import axios, { type AxiosAdapter, type AxiosInstance } from 'axios';
import type MockAdapter from 'axios-mock-adapter';
import { call, fork, race, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import type { AuthApi } from '~/api/auth/AuthApi';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { CurrencySagaActions } from '~/api/requests/currencies/currencySaga';
import { getLanguageCode } from '~/api/types/Locale';
import appConfig from '~/app/appConfig';
import { CLEAR_CACHE } from '~/app/bankConnection/ApiActions';
import { holdRequests } from '~/app/demo/holdRequests';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { assertIsDefined } from '~/base/errors/errors';
import type { SitecoreApi } from '~/content/client/SitecoreApi';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { LocaleSagaActions } from '~/content/locale/LocaleSagaActions';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { setSelectedAccountHolder } from '~/core/accountHolders/storeAccountHolderSelection';
import { type AppStatusActions, VYX_API_INIT } from '~/core/appStatus/AppStatusActions';
import {
  fetchAndStoreUserInformation,
  populateCustomerSettings,
} from '~/core/customerSettings/localCustomerSettingsSaga';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { putAndWait } from '~/core/requests/putAndWait';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { showCountry } from '~/mocks/customer/demoCountry';
import { resetDemo } from '~/mocks/customer/keep';
import { mockAuthApi } from './authReplies';
import { BACK_END_DELAY, createMockAdapter } from './createMockAdapter';
import { mockContentApi } from './mockContentApi';
import { mockProfiles } from './mockProfiles';

const logger = createLogger('apiInterceptorSaga');

const takeApis = () => take<ReturnType<typeof AppStatusActions.vyxApiInit>>(VYX_API_INIT);

/** Half of the demo. The app's first screens ask the bank for nothing, so it loads after them. */
const loadBank = () => import('./mockVyxApi');
const timeOfFirstScreens = 500;

const mockBank = async (client: AxiosInstance) => {
  const { default: mockVyxApi } = await loadBank();
  const adapter = createMockAdapter(client, BACK_END_DELAY);
  mockVyxApi(adapter);
  return adapter;
};

function* mockBackEnd(
  api: VyxApi,
  authApi: AuthApi,
  changeReplies: (adapter: MockAdapter) => unknown = () => {},
) {
  mockAuthApi(createMockAdapter(authApi.httpInstance, BACK_END_DELAY));
  const releaseRequests = holdRequests(api.getHttpInstance());
  yield* fork(changeReplies, yield* call(mockBank, api.getHttpInstance()));
  releaseRequests();
}

const mockBankWhenAsked = (client: AxiosInstance) => {
  let mocking: Promise<unknown> | undefined;
  client.defaults.adapter = async (request) => {
    mocking ??= mockBank(client);
    try {
      await mocking;
    } catch (error) {
      mocking = undefined;
      throw error;
    }
    return axios.getAdapter(client.defaults.adapter)(request);
  };
  setTimeout(() => loadBank().catch(() => undefined), timeOfFirstScreens);
};

export const mockSitecoreApiRequests = (contentApi: SitecoreApi) => {
  logger.log('Mocking Sitecore');
  mockContentApi(contentApi.httpInstance);
};

const getConfiguredReplies = () => {
  const { enabled, mockVyxApi } = appConfig.interception;
  return enabled ? mockVyxApi : undefined;
};

export function* mockVyxApiRequests(
  api: VyxApi,
  authApi: AuthApi,
  changeReplies = getConfiguredReplies(),
) {
  // The bank's own content may be shown until the demo's is fetched.
  showCountry(yield* select(dataContextSelector.country));
  if (changeReplies) {
    yield* call(mockBackEnd, api, authApi, changeReplies);
    return;
  }
  mockAuthApi(createMockAdapter(authApi.httpInstance, BACK_END_DELAY));
  mockBankWhenAsked(api.getHttpInstance());
}

/** Another language brings the customer of another country: the visitor goes on as they. */
function* changeCustomer() {
  const { isLeaving } = yield* race({
    isChanged: take(CLEAR_CACHE),
    isLeaving: take(FlowSagaActions.LOGOUT),
  });
  if (isLeaving) {
    return;
  }
  void queryClient.invalidateQueries();
  try {
    yield* call(fetchAndStoreUserInformation);
    yield* call(populateCustomerSettings);
    yield* call(() => putAndWait(CurrencySagaActions.listCurrencies, {}));
    const { all } = yield* call(fetchTarnAccountHolders);
    const chosen = yield* select(companySelectorSelector.selectedAccountHolders);
    yield* call(
      setSelectedAccountHolder,
      all.filter(({ id }) => chosen.some((holder) => holder.id === id)),
    );
  } catch (error) {
    logger.warn('Unable to change the customer', error);
  }
}

export function* accompanyVisitor() {
  // Who logs in next finds the demo's customer as they were at first.
  yield* takeEvery(FlowSagaActions.LOGOUT, resetDemo);
  yield* takeLatest(LocaleSagaActions.SELECT_LOCALE, changeCustomer);
}

/** From now on the app's clients reach nothing but the mocks. */
export function* mockApis(contentApi: SitecoreApi, api: VyxApi, authApi: AuthApi) {
  yield* call(mockSitecoreApiRequests, contentApi);
  yield* call(mockVyxApiRequests, api, authApi);
}

/** Everything is mocked as one of the test customers sees it, whatever else is configured. */
function* setupMockProfileForFunctionalTest(contentApi: SitecoreApi) {
  const { mockProfileId } = yield* select(apiEnvironmentSelector.functionalTest);
  const profile = mockProfiles.find(({ id }) => id === mockProfileId);
  assertIsDefined(profile, 'Expected to run with a mock profile');
  logger.log(`Running in functional test mode with profile ${profile.id}`);
  mockContentApi(contentApi.httpInstance, getLanguageCode(profile.locale));
  const { api, auth } = yield* takeApis();
  yield* call(mockBackEnd, api, auth, profile.mockVyxApi);
  logger.log('Finish setting up mock profile');
}

const wrapTransport = (client: AxiosInstance, wrap: (current: AxiosAdapter) => AxiosAdapter) => {
  client.defaults.adapter = wrap(axios.getAdapter(assertExists(client.defaults.adapter)));
};

/** Mocks what the environment asks for. The content is mocked before this first waits. */
export function* interceptApis(contentApi: SitecoreApi) {
  if ((yield* select(apiEnvironmentSelector.functionalTest)).functionalTestEnabled) {
    yield* call(setupMockProfileForFunctionalTest, contentApi);
    return;
  }
  if ((yield* select(apiEnvironmentSelector.sitecore)).mock) {
    yield* call(mockSitecoreApiRequests, contentApi);
  }
  const { api, auth } = yield* takeApis();
  if (!(yield* select(apiEnvironmentSelector.vyx)).mock) {
    return;
  }
  logger.log('Mocking VYX API');
  yield* fork(accompanyVisitor);
  const { mockAdapters } = appConfig.interception;
  if (!mockAdapters) {
    yield* call(mockVyxApiRequests, api, auth);
    return;
  }
  logger.log('Using provided mock adapters');
  wrapTransport(api.getHttpInstance(), mockAdapters.api);
  wrapTransport(auth.httpInstance, mockAdapters.auth);
}
