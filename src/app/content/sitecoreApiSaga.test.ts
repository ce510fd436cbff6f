import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { type Action, applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { put, takeEvery } from 'typed-redux-saga';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { Locale } from '~/api/types/Locale';
import rootReducer from '~/app/store/rootReducer';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, purgeSecureStorage, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { SitecoreApi } from '~/content/client/SitecoreApi';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { LocaleSagaActions } from '~/content/locale/LocaleSagaActions';
import {
  GlobalActivityActions,
  globalActivitySelector,
} from '~/core/globalActivity/globalActivityReducer';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { keyValueStore } from '~/platform/keyValueStore/keyValueStore';
import localeSaga from './localeSaga';
import { fetchDataContextWithCurrentLocale, initializeSitecoreSagas } from './sitecoreApiSaga';

const { HIGH, NORMAL } = SitecoreFetchingPriority;
const day = 24 * 60 * 60 * 1000;

const release = (name: string) =>
  createTestDataContext({ versioning: { api: 1, release: name, schemaVersion: '1.0.5' } });

const until = async (condition: () => unknown) => {
  for (let turn = 0; !condition(); turn += 1) {
    if (turn > 200) {
      throw new Error(`Waited in vain: ${condition}`);
    }
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
};

/** Holds every request until the test answers it. */
const createServer = () => {
  const waiting: { language: string; succeed: (body?: unknown) => void; fail: () => void }[] = [];
  const transport = (config: InternalAxiosRequestConfig) =>
    new Promise<AxiosResponse>((resolve, reject) => {
      const respond = (status: number, data?: unknown) =>
        ({ status, data, config, headers: {}, statusText: '' }) as AxiosResponse;
      waiting.push({
        language: config.params.sc_lang,
        succeed: (body) => resolve(respond(200, body)),
        fail: () => reject(new AxiosError('Not found', '', config, undefined, respond(404))),
      });
    });
  const nextRequest = async () => {
    await until(() => waiting.length > 0);
    return waiting.shift()!;
  };
  return { transport, nextRequest, waiting };
};

const startApp = () => {
  const server = createServer();
  axios.defaults.adapter = server.transport;
  const api = new SitecoreApi('', { appVersionNoBuildNumber: '4.12.0' });
  const actions: Action[] = [];
  const saga = createSagaMiddleware({ onError: () => {} });
  const store = createStore(
    rootReducer,
    applyMiddleware(saga, () => (next) => (action) => {
      actions.push(action as Action);
      return next(action);
    }),
  );
  saga.run(initializeSitecoreSagas, api);
  saga.run(localeSaga);
  saga.run(function* overlay() {
    yield* takeEvery(GlobalActivityActions.ADD, function* fadeIn() {
      yield* put(GlobalActivityActions.transitionInComplete());
    });
  });
  const find = (type: string) => actions.filter((action) => action.type === type);
  return {
    ...server,
    api,
    store,
    fetchContent: (options: Parameters<typeof fetchDataContextWithCurrentLocale>[0]) =>
      saga.run(fetchDataContextWithCurrentLocale, options).toPromise() as Promise<DataContext>,
    getRelease: () => dataContextSelector.dataContext(store.getState()).versioning.release,
    isBusy: () => Boolean(globalActivitySelector.currentActivity(store.getState())),
    failures: () =>
      [
        ...find(SitecoreApiSagaActions.DATA_CONTEXT_FAILED),
        ...find(SitecoreApiSagaActions.KILL_SWITCH_FAILED),
      ] as ReturnType<typeof SitecoreApiSagaActions.dataContextFailed>[],
  };
};

const storeCopy = (copy: object = {}) =>
  storeSecurely(StorageKey.SITECORE_DATA_CONTEXT, {
    appVersion: '4.12.0',
    dataContext: release('stored'),
    timestamp: Date.now() - 6 * day,
    ...copy,
  });

const setLanguage = jest.fn();

beforeEach(async () => {
  await purgeSecureStorage();
  setLanguage.mockReset();
  VyxApiProvider.api = { setLanguage } as unknown as VyxApi;
});

test('the copy on the device answers at once, and the service after it', async () => {
  await storeCopy();
  const { fetchContent, nextRequest, getRelease } = startApp();
  expect((await fetchContent({ cache: true, priority: HIGH })).versioning.release).toBe('stored');
  (await nextRequest()).succeed(release('fresh'));
  await until(() => getRelease() === 'fresh');
  expect(await getSecurely(StorageKey.SITECORE_DATA_CONTEXT)).toMatchObject({
    appVersion: '4.12.0',
    dataContext: { versioning: { release: 'fresh' } },
  });
});

test.each([
  ['of another version of the app', { appVersion: '4.11.0' }],
  ['of seven days ago', { timestamp: Date.now() - 7 * day }],
  ['that the app cannot use', { dataContext: {} }],
])('a copy %s does not answer', async (_name, copy) => {
  await storeCopy(copy);
  const { fetchContent, nextRequest, failures } = startApp();
  const content = fetchContent({ cache: true, priority: HIGH });
  (await nextRequest()).succeed(release('fresh'));
  expect((await content).versioning.release).toBe('fresh');
  expect(failures()).toEqual([]);
});

test('content too large for the device is shown all the same', async () => {
  const { setItem } = keyValueStore;
  jest
    .spyOn(keyValueStore, 'setItem')
    .mockImplementation((name, text) =>
      text.length > 1000 ? Promise.reject(new Error('Full')) : setItem(name, text),
    );
  const { fetchContent, nextRequest, getRelease } = startApp();
  const content = fetchContent({ priority: NORMAL });
  (await nextRequest()).succeed(release('large'));
  await content;
  expect(getRelease()).toBe('large');
  jest.restoreAllMocks();
});

test('content of the demo is neither left on the device nor mixed with what lies there', async () => {
  await storeCopy();
  const { api, fetchContent, transport, nextRequest } = startApp();
  api.httpInstance.defaults.adapter = (config) => transport(config);
  const content = fetchContent({ cache: true, priority: HIGH });
  (await nextRequest()).succeed(release('demo'));
  expect((await content).versioning.release).toBe('demo');
  expect(await getSecurely(StorageKey.SITECORE_DATA_CONTEXT)).toMatchObject({
    dataContext: { versioning: { release: 'stored' } },
  });
});

test('a failed load can be tried again, and whoever waits gets the content', async () => {
  const { fetchContent, nextRequest, failures, store } = startApp();
  const content = fetchContent({ cache: true, priority: HIGH });
  (await nextRequest()).fail();
  await until(() => failures().length === 1);
  store.dispatch(failures()[0]!.causingAction);
  (await nextRequest()).succeed(release('fresh'));
  expect((await content).versioning.release).toBe('fresh');
});

test('content that lacks a whole section counts as a failed load', async () => {
  const { fetchContent, nextRequest, failures } = startApp();
  void fetchContent({ priority: HIGH });
  (await nextRequest()).succeed({ ...release('incomplete'), renderings: undefined });
  await until(() => failures().length === 1);
});

test('a failed background refresh ends for its caller and disturbs nobody', async () => {
  const { fetchContent, nextRequest, failures } = startApp();
  const content = fetchContent({ priority: NORMAL });
  (await nextRequest()).fail();
  await expect(content).rejects.toThrow('Unable to fecth data context.');
  expect(failures()).toEqual([]);
});

test('of two requests only the newer delivers, to both', async () => {
  const { fetchContent, nextRequest, getRelease } = startApp();
  const contents = [fetchContent({ priority: NORMAL })];
  const older = await nextRequest();
  contents.push(fetchContent({ priority: NORMAL }));
  const newer = await nextRequest();
  older.succeed(release('older'));
  newer.succeed(release('newer'));
  const releases = (await Promise.all(contents)).map(({ versioning }) => versioning.release);
  expect(releases).toEqual(['newer', 'newer']);
  expect(getRelease()).toBe('newer');
});

test('a change of language survives a background refresh that cuts it off and fails', async () => {
  const { fetchContent, nextRequest, failures, store, isBusy } = startApp();
  store.dispatch(LocaleSagaActions.selectLocale(Locale.SV_SE));
  expect((await nextRequest()).language).toBe('sv');
  const refresh = fetchContent({ priority: NORMAL });
  const background = await nextRequest();
  expect(background.language).toBe('sv');
  background.fail();
  await expect(refresh).rejects.toThrow();
  expect(isBusy()).toBe(true);

  const { causingAction } = failures()[0]!;
  expect(causingAction.config).toEqual({ locale: Locale.SV_SE, priority: HIGH });
  store.dispatch(causingAction);
  (await nextRequest()).succeed(release('Swedish'));
  await until(() => !isBusy());
  expect(setLanguage.mock.calls).toEqual([['sv']]);
  expect(await getSecurely(StorageKey.LOCALE)).toBe(Locale.SV_SE);
});

test('a newer choice of language takes the place of the older one, also in what the bank has said', async () => {
  const { nextRequest, store, isBusy } = startApp();
  const queryKey = ['terms'];
  queryClient.setQueryData(queryKey, 'Vilkår');
  store.dispatch(LocaleSagaActions.selectLocale(Locale.SV_SE));
  await nextRequest();
  store.dispatch(LocaleSagaActions.selectLocale(Locale.NB_NO));
  const request = await nextRequest();
  expect(request.language).toBe('nb');
  request.succeed(release('Norwegian'));
  await until(() => !isBusy());
  expect(setLanguage.mock.calls).toEqual([['nb']]);
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(true);
});

test.each([FlowSagaActions.LOGOUT, FlowSagaActions.REDIRECT_TO_BIOMETRIC_LOGON])(
  '%s takes a hanging change of language off the screen',
  async (type) => {
    const { nextRequest, failures, store, isBusy } = startApp();
    store.dispatch(LocaleSagaActions.selectLocale(Locale.SV_SE));
    (await nextRequest()).fail();
    await until(() => failures().length === 1);
    store.dispatch({ type });
    await until(() => !isBusy());
  },
);

test('a kill-switch check that a quiet one cuts off still reports its failure', async () => {
  const { nextRequest, failures, store } = startApp();
  const urgent = SitecoreApiSagaActions.fetchKillSwitch(HIGH);
  store.dispatch(urgent);
  await nextRequest();
  store.dispatch(SitecoreApiSagaActions.fetchKillSwitch(NORMAL));
  (await nextRequest()).fail();
  await until(() => failures().length === 1);
  expect(failures()[0]?.causingAction).toBe(urgent);

  store.dispatch(SitecoreApiSagaActions.fetchKillSwitch(NORMAL));
  (await nextRequest()).fail();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(failures()).toHaveLength(1);
});
