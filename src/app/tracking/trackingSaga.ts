/*
 * Turns tracking and navigation actions into events and hands them to the trackers. Outside the
 * demo an action first gets its user and session data, then starts or joins the creation of the
 * trackers that are still pending, and only after that goes to all trackers created so far. The
 * trackers, pending creators, failures and content API sit in the closure of `createTrackingSaga`,
 * so repeated runs of the returned saga share them.
 */
import type { Task } from 'redux-saga';
import { all, call, fork, join, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import type { RootState } from '~/app/store/rootReducer';
import { createLogger } from '~/base/createLogger';
import { maskSecretsInText } from '~/base/errors/maskSecrets';
import type { SitecoreApi } from '~/content/client/SitecoreApi';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import applicationInsightsTrackerCreator from '~/content/tracking/applicationInsightsTracker';
import {
  isTrackingAction,
  type TrackingAction,
  TrackingActions,
} from '~/content/tracking/TrackingActions';
import {
  type BaseTrackingEventPayload,
  createBaseTrackingEventPayload,
  type Tracker,
  type TrackerCreator,
  type TrackingEvent,
} from '~/content/tracking/TrackingEvent';
import { getCurrentTrackingSessionId, trackingSession } from '~/content/tracking/trackingSession';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { segmentFromAccountHolders } from '~/core/accountHolders/segmentFromAccountHolders';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { crashReporter } from '~/platform/crashReporter/crashReporter';
import { dynamicYieldTrackerCreator } from './dynamicYieldTracker';

const logger = createLogger('trackingSaga');

/**
 * The action's fields win over the payload's, and the session id is set last so that neither can
 * replace it.
 */
const createEvent = (payload: BaseTrackingEventPayload, action: TrackingAction): TrackingEvent => ({
  ...payload,
  ...action,
  sessionId: getCurrentTrackingSessionId(),
});

const selectUser = (state: RootState) => ({
  deviceId: appStatusSelector.deviceId(state),
  anonymisedId: appStatusSelector.anonymisedId(state),
  customerUniqueKey: appStatusSelector.customerUniqueKey(state),
  segment: segmentFromAccountHolders(companySelectorSelector.selectedAccountHolders(state)),
});

/**
 * An error that escaped from here would abort the parent of the fork and with it the whole
 * tracking saga.
 */
function* runTracker(tracker: Tracker, event: TrackingEvent) {
  try {
    yield* call(tracker, event);
  } catch (error) {
    logger.error('An error occured during tracking', error);
  }
}

/**
 * Runs once for each tracker. As an attached fork it keeps `createTracker` from ending, so the
 * crash goes out before the event that is waiting in `join`.
 */
function* onTrackerCreated(tracker: Tracker) {
  const report = yield* call(crashReporter.getPreviousCrash);
  if (report !== null) {
    const { deviceId, anonymisedId } = yield* select(selectUser);
    const payload = createBaseTrackingEventPayload({ deviceId, anonymisedId });
    yield* call(runTracker, tracker, createEvent(payload, TrackingActions.crash(report)));
  }
}

/** The trackers outlive a restart of the routine: each service is set up once in a run of the app. */
export const createTrackingSaga = (creators: readonly TrackerCreator[]) => {
  const trackers: Tracker[] = [];
  const pendingCreators = new Set(creators);
  const contextsOfFailure = new Map<TrackerCreator, RootState['dataContext']>();
  let creation: Task | undefined;
  let contentApi: SitecoreApi | undefined;

  /** Customers, errors and clicks of the demo are no news for anybody. */
  function* isDemo() {
    const { mock } = yield* select(apiEnvironmentSelector.vyx);
    // Until the content API is known the app counts as a demo, so earlier actions are dropped and
    // not kept for later.
    return mock || !contentApi || contentApi.isMocked;
  }

  function* isWanted(creator: TrackerCreator) {
    try {
      // A creator without a condition is always wanted. A 'no' isn't remembered, so the question
      // comes up again with the next event.
      return !creator.creatorCondition || (yield* call(creator.creatorCondition));
    } catch (error) {
      logger.warn('Unable to tell whether a tracker is wanted', error);
      return false;
    }
  }

  function* createTracker(creator: TrackerCreator, payload: BaseTrackingEventPayload) {
    // Compared by identity: a new data context object gives a failed creator another chance.
    const context = yield* select((state: RootState) => state.dataContext);
    // The same settings would fail again, and a creator may itself put tracking actions.
    if (contextsOfFailure.get(creator) === context || !(yield* call(isWanted, creator))) {
      return;
    }
    try {
      const tracker = yield* call(creator.create, payload);
      // Leaves the set only after success, so creators that failed or weren't wanted stay pending.
      // A Set allows this deletion during the loop in `createTrackers`.
      pendingCreators.delete(creator);
      trackers.push(tracker);
      yield* fork(onTrackerCreated, tracker);
    } catch (error) {
      logger.warn('Unable to create a tracker', error);
      contextsOfFailure.set(creator, context);
    }
  }

  function* createTrackers(payload: BaseTrackingEventPayload) {
    for (const creator of pendingCreators) {
      yield* call(createTracker, creator, payload);
    }
  }

  function* handleTrackingActions(action: TrackingAction) {
    if (yield* call(isDemo)) {
      return;
    }
    // Taken before the wait for the trackers, so the event keeps the user and session of the
    // moment it came, even after a logout in between.
    const payload = createBaseTrackingEventPayload(yield* select(selectUser));
    const event = createEvent(payload, action);
    // Actions that come meanwhile wait for the same creation: no tracker twice, no event lost.
    if (!creation?.isRunning()) {
      creation = yield* fork(createTrackers, payload);
    }
    // The action that started the creation has to wait as well, since `fork` doesn't; a finished
    // task lets `join` pass at once.
    yield* join(creation);
    yield* all(trackers.map((tracker) => fork(runTracker, tracker, event)));
  }

  return function* trackingSaga() {
    yield* call(crashReporter.start, maskSecretsInText);
    yield* all([
      takeEvery(
        SitecoreApiSagaActions.SITECORE_API_INIT,
        ({ api }: ReturnType<typeof SitecoreApiSagaActions.sitecoreApiInit>) => {
          contentApi = api;
        },
      ),
      takeEvery(isTrackingAction, handleTrackingActions),
      takeEvery(
        AppNavigationActions.STATE_CHANGE,
        function* ({ nextRouteName }: ReturnType<typeof AppNavigationActions.stateChange>) {
          // Goes round through the store, so the watcher for tracking actions picks it up like any
          // other.
          yield* put(TrackingActions.navigate(nextRouteName));
        },
      ),
      takeLatest(FlowSagaActions.LOGOUT, trackingSession.end),
    ]);
  };
};

/** Reports what happens in the app to the services that the bank has switched on. */
export default createTrackingSaga([applicationInsightsTrackerCreator, dynamicYieldTrackerCreator]);
