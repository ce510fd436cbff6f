import { type Channel, channel } from 'redux-saga';
import { all, call, put, select, takeEvery } from 'typed-redux-saga';
import { getLanguageCode, Locale } from '~/api/types/Locale';
import {
  getDynamicYieldHeaders,
  UNKNOWN_DYNAMIC_YIELD_USER,
} from '~/app/tracking/personalisationIdentity';
import buildEnvironment from '~/base/config/buildEnvironment';
import { getAppVersionNoBuildNumber } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { SettledResponseStatus } from '~/content/client/allSettled';
import { SITECORE_SCHEMA_VERSION, SitecoreApi } from '~/content/client/SitecoreApi';
import {
  type FetchDataContextAction,
  type FetchKillSwitchAction,
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import { serveNewest } from '~/content/client/serveNewest';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import {
  getLocaleFromDeviceStorage,
  runEventsExtensionLocaleChange,
  setLocaleAndFetchDataContext,
} from './localeSaga';

const logger = createLogger('sitecoreApiSaga');

const maximumCopyAge = 7 * 24 * 60 * 60 * 1000;

type DeviceCopy = { appVersion: string; dataContext: DataContext; timestamp: number };

type Refreshes = Channel<SitecoreFetchingPriority>;

const getDefaultLocale = () => (buildEnvironment.LOCALE as Locale | undefined) ?? Locale.DA_DK;

export function* initializeSitecoreApi({ baseUrl }: { baseUrl: string }) {
  const appVersionNoBuildNumber = yield* call(getAppVersionNoBuildNumber);
  return new SitecoreApi(baseUrl, { appVersionNoBuildNumber });
}

export function* fetchKillSwitch(api: SitecoreApi, requests: readonly FetchKillSwitchAction[]) {
  try {
    const result = yield* call([api, api.killSwitch], getLanguageCode(getDefaultLocale()));
    yield* put(SitecoreApiSagaActions.killSwitchSuccess(result));
  } catch (error) {
    logger.error('Unable to fetch kill switch', error);
    const urgent = requests.filter(({ priority }) => priority === SitecoreFetchingPriority.HIGH);
    const causingAction = urgent.at(-1);
    if (causingAction) {
      yield* put(SitecoreApiSagaActions.killSwitchFailed(error, causingAction));
    }
  }
}

function* readDeviceCopy(api: SitecoreApi) {
  const copy = yield* call(getSecurely<DeviceCopy>, StorageKey.SITECORE_DATA_CONTEXT);
  if (copy?.appVersion !== api.appVersionNoBuildNumber) {
    logger.log('Cache requested, but no data context found');
    return undefined;
  }
  return Date.now() - copy.timestamp < maximumCopyAge ? copy.dataContext : undefined;
}

/** A copy that nobody can use must not keep the app from starting: the service answers instead. */
function* deliverDeviceCopy(api: SitecoreApi) {
  try {
    const dataContext = yield* call(readDeviceCopy, api);
    if (dataContext) {
      yield* put(SitecoreApiSagaActions.dataContextSuccess(dataContext));
    }
    return Boolean(dataContext);
  } catch (error) {
    logger.warn('Unable to use the data context on the device', error);
    return false;
  }
}

/** Android keeps no more than some megabytes of the app's data. */
function* saveDeviceCopy(api: SitecoreApi, dataContext: DataContext) {
  logger.log('Caching data context');
  const copy: DeviceCopy = {
    appVersion: api.appVersionNoBuildNumber,
    dataContext,
    timestamp: Date.now(),
  };
  try {
    yield* call(storeSecurely, StorageKey.SITECORE_DATA_CONTEXT, copy);
  } catch (error) {
    logger.warn('Unable to keep the data context on the device', error);
  }
}

/**
 * Content of the demo stays off the device: the next start would take it for the bank's own and send
 * a real customer's login to the addresses that it names.
 */
function* loadDataContext(
  api: SitecoreApi,
  { config }: FetchDataContextAction,
  refreshes: Refreshes,
) {
  if (config.cache && !api.isMocked && (yield* call(deliverDeviceCopy, api))) {
    yield* put(refreshes, config.priority);
    return;
  }
  const { dataContext, patchStatus } = yield* call(
    [api, api.dataContext],
    {
      language: getLanguageCode(config.locale ?? getDefaultLocale()),
      schemaVersion: SITECORE_SCHEMA_VERSION,
    },
    config.headers,
  );
  if (patchStatus.status === SettledResponseStatus.REJECTED) {
    yield* put(ErrorHandlerActions.throwError(patchStatus.error, { suppress: true }));
  }
  if (!api.isMocked) {
    yield* call(saveDeviceCopy, api, dataContext);
  }
  yield* put(SitecoreApiSagaActions.dataContextSuccess(dataContext));
}

export function* fetchDataContext(
  api: SitecoreApi,
  refreshes: Refreshes,
  requests: readonly FetchDataContextAction[],
) {
  const newest = requests.at(-1);
  if (!newest) {
    return;
  }
  try {
    yield* call(loadDataContext, api, newest, refreshes);
  } catch (error) {
    logger.error('Unable to fetch data context', error);
    const isUrgent = ({ config }: FetchDataContextAction) =>
      config.priority === SitecoreFetchingPriority.HIGH;
    const causingAction = requests.filter(isUrgent).at(-1);
    if (causingAction) {
      yield* put(SitecoreApiSagaActions.dataContextFailed(error, causingAction));
    }
    const refreshRequests = requests.filter((request) => !isUrgent(request));
    yield* put(SitecoreApiSagaActions.refreshFailed(error, refreshRequests));
  }
}

/** Fails only at NORMAL priority, see `setLocaleAndFetchDataContext`. */
export function* fetchDataContextWithCurrentLocale({
  cache = false,
  priority,
}: {
  cache?: boolean;
  priority: SitecoreFetchingPriority;
}) {
  const personalised =
    (yield* select(dataContextSelector.hasDataContext)) &&
    (yield* select(dataContextSelector.api)).personalisation?.enabled;
  const headers = personalised
    ? yield* call(getDynamicYieldHeaders)
    : { _dyid: UNKNOWN_DYNAMIC_YIELD_USER, _dyjsession: UNKNOWN_DYNAMIC_YIELD_USER };
  const locale = yield* call(getLocaleFromDeviceStorage);
  const config = { locale, headers, cache, priority };
  logger.log('fetchDataContextWithCurrentLocale', config);
  const dataContext = yield* call(setLocaleAndFetchDataContext, config);
  yield* call(runEventsExtensionLocaleChange);
  return dataContext;
}

function* refreshDataContext(priority: SitecoreFetchingPriority) {
  try {
    yield* call(fetchDataContextWithCurrentLocale, { priority });
  } catch (error) {
    logger.warn('Unable to refresh the data context', error);
  }
}

export function* initializeSitecoreSagas(api: SitecoreApi) {
  // A refresh runs apart from the run that asks for it, which its own request cuts off.
  const refreshes = channel<SitecoreFetchingPriority>();
  yield* all([
    takeEvery(refreshes, refreshDataContext),
    call(
      serveNewest<FetchKillSwitchAction>,
      SitecoreApiSagaActions.FETCH_KILL_SWITCH,
      (requests: readonly FetchKillSwitchAction[]) => fetchKillSwitch(api, requests),
    ),
    call(
      serveNewest<FetchDataContextAction>,
      SitecoreApiSagaActions.FETCH_DATA_CONTEXT,
      (requests: readonly FetchDataContextAction[]) => fetchDataContext(api, refreshes, requests),
    ),
  ]);
}
