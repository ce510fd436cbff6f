import { call, fork, put, select } from 'typed-redux-saga';
import { getInitialLoginOptions } from '~/api/auth/tokenStore';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import appConfig from '~/app/appConfig';
import { initializeApiSagas } from '~/app/bankConnection/initializeApiSagas';
import { initializeApis } from '~/app/bankConnection/initializeApis';
import {
  fetchDataContextWithCurrentLocale,
  initializeSitecoreApi,
  initializeSitecoreSagas,
} from '~/app/content/sitecoreApiSaga';
import { findPinOwner } from '~/app/login/keepPinToOwner';
import { loginFlow } from '~/app/login/loginFlow';
import { runLoginRoad } from '~/app/login/runLoginRoad';
import { RootActions } from '~/app/routines/RootActions';
import { ReadyReducerActions } from '~/app/store/readyReducer';
import { parseEnvironmentFeatureFlags } from '~/base/config/buildEnvironment';
import { migrateAtStartup, migratePostApiInitialization } from '~/base/storage/migrations';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { secureDeviceStorage } from '~/base/storage/secureDeviceStorage';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { AppArea } from '~/core/appStatus/AppArea';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { FeatureFlagsAction } from '~/core/featureFlags/featureFlagsReducer';
import { STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { startGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { loadAreaAhead } from '~/ui/navigation5/areaLoaders';
import { firstVisitFlow } from './firstVisitFlow';
import { initializeMachineId } from './initializeMachineId';
import { reportDeviceIntegrity } from './reportDeviceIntegrity';
import { setupSitecoreEnvironment } from './setupSitecoreEnvironment';
import { startupKillSwitchSaga } from './startupKillSwitchSaga';

function* connectToContentService() {
  const instance = yield* call(setupSitecoreEnvironment);
  yield* call(initializeMachineId);
  yield* put(TrackingActions.startup());
  const api = yield* call(initializeSitecoreApi, instance);
  yield* call(startGlobalActivity, { id: STARTUP_ACTIVITY_ID, waitForTransitionComplete: false });
  yield* put(SitecoreApiSagaActions.sitecoreApiInit(api));
  return api;
}

/** What the customer sees first loads while the content does. */
function* loadFirstArea() {
  const acceptedTerms = yield* call(readSetting, StorageKey.TERMS);
  loadAreaAhead(acceptedTerms ? AppArea.AUTH : AppArea.TERMS);
}

function* firstLogin() {
  yield* call(firstVisitFlow);
  yield* call(findPinOwner);
  yield* call(loginFlow, yield* call(getInitialLoginOptions));
}

function* startup() {
  yield* call(secureDeviceStorage.releaseDevice);
  const storedVersion = yield* call(migrateAtStartup);
  yield* put(
    FeatureFlagsAction.setFlags({ ...appConfig.featureFlags, ...parseEnvironmentFeatureFlags() }),
  );
  yield* fork(loadFirstArea);
  // What is forked here serves the app for as long as it runs, whatever becomes of the first login.
  yield* fork(initializeSitecoreSagas, yield* call(connectToContentService));
  yield* call(startupKillSwitchSaga, STARTUP_ACTIVITY_ID);
  yield* call(fetchDataContextWithCurrentLocale, {
    cache: true,
    priority: SitecoreFetchingPriority.HIGH,
  });
  // The services that are told are in the bank's content.
  yield* call(reportDeviceIntegrity);
  const api = yield* select(dataContextSelector.api);
  yield* fork(initializeApiSagas, yield* call(initializeApis, api));
  yield* call(migratePostApiInitialization, storedVersion, () => VyxApiProvider.biometricManager);
  yield* put(ReadyReducerActions.setReady(true));
  yield* call(runLoginRoad, firstLogin);
}

/** Without start-up the app is of no use, so the only way on from its error is a fresh start. */
function* startOrStartOver() {
  try {
    yield* call(startup);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error, { retryAction: RootActions.restart() }));
  }
}

/** Takes the app from nothing to the first login. */
export default function* startupSaga() {
  yield* fork(startOrStartOver);
}
